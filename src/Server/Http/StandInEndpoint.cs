using K7.Server.Accounts;
using K7.Server.Shop;
using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>
/// Stands in for services outside the game, for a client that has no store and no sign-in of its own platform. Both take a form
/// and the request headers of the API, and answer with JSON: <c>stand-in/sign-in</c> (service, account, password) with id, name
/// and email, or status 403; <c>stand-in/store</c> (payload, product) with json and signature, the two texts of a receipt.
/// </summary>
internal sealed class StandInEndpoint(ServerContext server)
{
    public async Task Serve(HttpContext http, string service)
    {
        if (!http.Request.HasFormContentType)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        IFormCollection form = await http.Request.ReadFormAsync();
        try
        {
            RequestHeaders head = RequestHeaders.Read(http.Request.Headers);
            Dictionary<string, string>? answer = service switch
            {
                "sign-in" => await SignIn(head, Text("service"), Text("account"), Text("password")),
                "store" => Sell(Text("payload"), Text("product")),
                _ => null,
            };
            if (answer is null) http.Response.StatusCode = StatusCodes.Status404NotFound;
            else await http.Response.WriteAsJsonAsync(answer);
        }
        catch (Refusal)
        {
            http.Response.StatusCode = StatusCodes.Status403Forbidden;
        }

        string Text(string name) => form[name].ToString();
    }

    private async Task<Dictionary<string, string>> SignIn(RequestHeaders head, string service, string account, string password)
    {
        string id = await SignIns.SignIn(server, head.Device, service, account, password);
        return new() { ["id"] = id, ["name"] = account, ["email"] = "" };
    }

    private Dictionary<string, string> Sell(string payload, string product)
    {
        (string data, string signature) = Purchases.Sell(server, payload, product);
        return new() { ["json"] = data, ["signature"] = signature };
    }
}

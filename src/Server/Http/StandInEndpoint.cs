using K7.Server.Accounts;
using K7.Server.Shop;
using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>
/// Stands in for services outside the game, for a client that has no store and no sign-in of its own platform. Both take a form
/// and the request headers of the API, and answer with JSON: <c>stand-in/sign-in</c> (service, account, password) with id, name
/// and email, with nothing for an account that there isn't, or status 403; <c>stand-in/store</c> (payload, product) with json and
/// signature, the two texts of a receipt. Such an account is made when the form has the password once more, as "again". What is
/// no such form gets status 400.
/// </summary>
internal sealed class StandInEndpoint(ServerContext server)
{
    public async Task Serve(HttpContext http, string service)
    {
        try
        {
            var form = await ReadForm(http.Request);
            var head = RequestHeaders.Read(http.Request.Headers);
            var answer = service switch
            {
                "sign-in" => await SignIn(
                    http, head, Text("service"), Text("account"), Text("password"), form["again"] == form["password"]),
                "store" => Sell(Text("payload"), Text("product")),
                _ => null,
            };
            if (answer is null)
                http.Response.StatusCode = StatusCodes.Status404NotFound;
            else
                await http.Response.WriteAsJsonAsync(answer);

            string Text(string name) =>
                form[name] is [{ Length: > 0 } text]
                    ? text : throw new Refusal(enStatusCode.BadRequest, $"The form needs one {name}.");
        }
        catch (Refusal refusal)
        {
            http.Response.StatusCode =
                refusal.Status == enStatusCode.BadRequest ? StatusCodes.Status400BadRequest : StatusCodes.Status403Forbidden;
        }
    }

    private static async Task<IFormCollection> ReadForm(HttpRequest request)
    {
        try
        {
            return await request.ReadFormAsync();
        }
        catch (Exception error)
            when (error is InvalidDataException or IOException or InvalidOperationException or NotSupportedException)
        {
            throw new Refusal(enStatusCode.BadRequest, "That is no form.");
        }
    }

    private async Task<Dictionary<string, string>> SignIn(
        HttpContext http, RequestHeaders head, string service, string account, string password, bool makes)
    {
        var id = await SignIns.SignIn(server, head.Device, service, account, password, makes, http.RequestAborted);
        return id is null ? [] : new() { ["id"] = id, ["name"] = account, ["email"] = "" };
    }

    private Dictionary<string, string> Sell(string payload, string product)
    {
        (var data, var signature) = Purchases.Sell(server, payload, product);
        return new() { ["json"] = data, ["signature"] = signature };
    }
}

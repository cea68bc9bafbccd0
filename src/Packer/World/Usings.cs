global using K7.Api.Master;
global using K7.Api.Shared;
global using K7.Rules;

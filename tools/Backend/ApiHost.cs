using System;
using System.IO;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Answers the requests of signed-in accounts to the services of both editions.</summary>
internal sealed class ApiHost(IdentityProvider provider, AccountBook accounts, Secrets secrets)
{
    /// <param name="service">The service: "world" or "classroom".</param>
    /// <param name="path">The path below that of the service.</param>
    /// <param name="address">The address of the backend, which replaces "{here}" in stored texts.</param>
    public async Task<Reply> Answer(HttpRequest request, string service, string path, string address)
    {
        var (body, problem) = await ReadBody(request, path);
        if (problem != null)
            return Reply.Bad(problem);
        // The program also sends these before anybody has signed in.
        if ($"{request.Method} {path}" is "POST logs" or "POST marketing/SendLarkmoorEmail")
            return Reply.Of(true);

        var account = await AccountOf(request, service);
        if (account == null)
            return new Reply(StatusCodes.Status401Unauthorized, null, "The request needs a valid access token.");
        if (!account.IsFor(service))
            return new Reply(StatusCodes.Status403Forbidden, null, "The account belongs to the other edition.");

        string answer;
        lock (account.Data)
        {
            var reply = Route(new ServiceRequest(service, request.Method, path, request.Query, body, account));
            if (reply.Status != StatusCodes.Status200OK)
                return reply;
            // Written inside the lock, because the result is part of the account, which may change afterwards.
            answer = reply.Result?.ToString(Formatting.None).Replace("{here}", address) ?? "null";
        }

        try
        {
            if (request.Method != "GET")
                accounts.Save(account);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // This is not logged, because the log is on the same disk.
            return new Reply(StatusCodes.Status507InsufficientStorage, null, $"The change can't be saved now: {exception.Message}");
        }

        RememberPassKeys(answer);
        return Reply.Of(new JRaw(answer));
    }

    private static Reply Route(ServiceRequest request)
    {
        var reply = SharedApi.Answer(request) ?? (request.Service == ServiceNames.World ? WorldApi.Answer(request) : ClassroomApi.Answer(request));
        return reply ?? Reply.NotFound;
    }

    /// <summary>Reads the body of a POST request, and describes what is wrong with it.</summary>
    private static async Task<(JToken? Body, string? Problem)> ReadBody(HttpRequest request, string path)
    {
        if (request.Method != "POST")
            return (null, null);
        if (request.HasFormContentType)
        {
            var form = await request.ReadFormAsync();
            var isFile = form.Files is [{ Name: "file", FileName: "file", Length: > 0 }];
            return (null, isFile ? null : "The form contains no file.");
        }

        var text = await new StreamReader(request.Body, Encoding.UTF8).ReadToEndAsync();
        if (text != "" && !request.HasJsonContentType())
            return (null, "The body must be JSON.");
        try
        {
            using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
            var body = text == "" ? null : JToken.ReadFrom(reader);
            return (body, Members.FindProblem(ServiceRequest.PatternOf(path), body));
        }
        catch (JsonException exception)
        {
            return (null, exception.Message);
        }
    }

    private async Task<Account?> AccountOf(HttpRequest request, string service)
    {
        var credentials = ((string?)request.Headers.Authorization)?.Split(' ');
        var scope = service == ServiceNames.World ? IdentityProvider.WorldScope : IdentityProvider.ClassroomScope;
        return credentials is ["Bearer", var token] ? await provider.AccountOf(token, scope) : null;
    }

    private void RememberPassKeys(string answer)
    {
        foreach (Match passKey in Regex.Matches(answer, "\"PassKey\":\"([^\"]+)\""))
            secrets.Add(passKey.Groups[1].Value);
    }
}

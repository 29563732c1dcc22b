using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>A whole backend on a port of this machine, which can be told to be slow, broken or wrong.</summary>
public sealed partial class BackendHost : IDisposable
{
    /// <summary>The web pages to which the program leads, with their titles.</summary>
    private static readonly Dictionary<string, string> Pages = new()
    {
        [""] = "Wrenfold",
        ["resources/resources-for-teachers"] = "Resources for teachers",
        ["customcoursesinquiry"] = "Ask for a lesson",
        ["help"] = "Help for teachers",
        ["connect"] = "Connect a device",
    };

    private readonly BackendOptions _options;
    private readonly WebApplication _application;
    private readonly IdentityProvider _provider;
    private readonly ConcurrentQueue<RequestRecord> _requests = [];

    private BackendHost(BackendOptions options)
    {
        _options = options;
        Accounts = new AccountBook(options.Folder == null ? null : Path.Combine(options.Folder, "accounts"), options.IsPersonal ? "Personal" : "Accounts");
        _provider = new IdentityProvider(options, Accounts, Faults, Secrets, Keys.Of(options.Folder));
        _application = Build();
    }

    public AccountBook Accounts { get; }

    public Faults Faults { get; } = new();

    public Secrets Secrets { get; } = new();

    /// <summary>All requests since the start. A personal backend runs for hours, and keeps none.</summary>
    public IReadOnlyList<RequestRecord> Requests => [.. _requests];

    public string Address { get; private set; } = "";

    /// <summary>Answers to commands from outside, when set.</summary>
    internal Func<HttpContext, Task>? Commands { get; set; }

    public static BackendHost Start(BackendOptions? options = null)
    {
        var host = new BackendHost(options ?? new BackendOptions());
        // Nothing here may wait for the thread that started it.
        Task.Run(() => host._application.StartAsync()).GetAwaiter().GetResult();
        host.Address = host._application.Urls.Single();
        return host;
    }

    /// <summary>What the program must know to use this backend, as the text of its deployment settings.</summary>
    public string Settings()
    {
        var settings = new JObject
        {
            // Without a scheme the program comes by https.
            ["Backend"] = _options.Tls ? new Uri(Address).Authority : Address,
            ["ClassroomSecret"] = _provider.Clients["WNFD_CLASSROOM"],
            ["WorldSecret"] = _provider.Clients["WNFD_WORLD"],
            ["InternationalAssets"] = $"{Address}/{AssetHost.Route}/",
        };
        if (_options.IsPersonal)
            return settings.ToString(Formatting.Indented);

        settings["Geolocation"] = Address + "/place";
        settings["Probes"] = new JArray(Address + "/probe/generate_204", Address + "/probe/2", Address + "/probe/3");
        settings["Website"] = Address;
        settings["HelpCentre"] = Address + "/help";
        settings["ConnectPage"] = Address + "/connect";
        settings["ChatWebhook"] = Address + "/chat";
        if (_options.Storage)
        {
            var endpoint = Address + "/storage";
            settings["Storage"] = new JObject { ["Endpoint"] = endpoint, ["Bucket"] = "wrenfold", ["KeyId"] = "local", ["Secret"] = "local-storage-secret" };
        }

        return settings.ToString(Formatting.Indented);
    }

    /// <summary>Takes no more requests, and waits a moment for those that are being served.</summary>
    public void Stop() => Task.Run(() => _application.StopAsync(TimeSpan.FromSeconds(1))).GetAwaiter().GetResult();

    public void Dispose() => Task.Run(async () => await _application.DisposeAsync()).GetAwaiter().GetResult();

    [GeneratedRegex("/{2,}")]
    private static partial Regex Slashes();

    private WebApplication Build()
    {
        // Without the defaults, which read settings from the current folder and watch all files below it.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.UseKestrelCore();
        builder.Services.AddRoutingCore();
        builder.WebHost.ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, _options.Port, endpoint =>
        {
            if (_options.Tls)
                endpoint.UseHttps(Keys.NewCertificate());
        }));
        if (_options.Tls)
            builder.WebHost.UseKestrelHttpsConfiguration();
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        builder.Services.AddAuthentication();
        _provider.AddTo(builder.Services);
        var application = builder.Build();
        application.Use(Receive);
        application.UseRouting();
        application.UseAuthentication();
        _provider.AddTo(application);
        // Without a pattern, names of files would not come here.
        application.MapFallback("{*path}", Serve);
        return application;
    }

    /// <summary>Notes each request, and lets go wrong what shall.</summary>
    private async Task Receive(HttpContext context, RequestDelegate next)
    {
        var request = context.Request;
        if (request.Path.StartsWithSegments("/command") && Commands != null)
        {
            await Commands(context);
            return;
        }

        var isProvider = request.Path.StartsWithSegments("/auth");
        var body = "";
        if (!isProvider && !request.HasFormContentType)
        {
            request.EnableBuffering();
            body = await new StreamReader(request.Body, Encoding.UTF8).ReadToEndAsync();
            request.Body.Position = 0;
        }

        // Codes and tokens travel in the provider's queries.
        var record = new RequestRecord(request.Method, $"{request.Path}{(isProvider ? "" : request.QueryString)}"[1..], body);
        if (!_options.IsPersonal)
            _requests.Enqueue(record);
        request.Path = Slashes().Replace(request.Path, "/");
        if (isProvider && Faults.ProviderIsDown)
        {
            context.Abort();
            return;
        }

        var fault = Faults.Next($"{request.Method} {request.Path.Value!.Trim('/')}");
        if (fault == null)
            await next(context);
        else
            await Fail(context, next, fault);
        record.Status = context.RequestAborted.IsCancellationRequested ? 0 : context.Response.StatusCode;
        _options.Log?.Invoke(record.ToString());
    }

    private static async Task Fail(HttpContext context, RequestDelegate next, Fault fault)
    {
        if (fault.Status is { } status)
        {
            context.Response.StatusCode = status;
            await context.Response.WriteAsync("This is a fault that somebody has asked for.");
            return;
        }

        if (fault.Kind == "slow")
        {
            await Task.Delay(fault.Amount, context.RequestAborted);
            await next(context);
            return;
        }

        if (fault.Kind == "body")
        {
            context.Response.ContentType = "application/json; charset=utf-8";
            await context.Response.WriteAsync(fault.Body);
            return;
        }

        // Nothing reaches the backend through a network that wants to be greeted first.
        if (fault.Kind == "garbage")
        {
            context.Response.ContentType = "text/html; charset=utf-8";
            await context.Response.WriteAsync("<!DOCTYPE html><title>Free wireless</title><p>Please accept our terms.");
            return;
        }

        var line = context.Response.Body;
        using var whole = new MemoryStream();
        context.Response.Body = whole;
        await next(context);
        context.Response.Body = line;
        var answer = Encoding.UTF8.GetString(whole.ToArray());
        if (fault.Kind == "pages")
            answer = Regex.Replace(answer, "\"PageCount\":\\d+", $"\"PageCount\":{fault.Amount}");
        var bytes = Encoding.UTF8.GetBytes(answer);
        context.Response.ContentLength = bytes.Length;
        await line.WriteAsync(bytes.AsMemory(0, fault.Kind == "cut" ? bytes.Length / 2 : bytes.Length));
        if (fault.Kind != "cut")
            return;
        await line.FlushAsync();
        context.Abort();
    }

    private async Task Serve(HttpContext context)
    {
        var path = context.Request.Path.Value!.Trim('/');
        if (path.Split('/', 2) is [AssetHost.Route, var asset])
        {
            await AssetHost.Serve(context, asset);
            return;
        }

        if (path.Split('/') is [ReportHost.Route, var kind, var id])
        {
            await new ReportHost(_options, Accounts).Serve(context, kind, id);
            return;
        }

        Reply? reply = path.Split('/') switch
        {
            [("world" or "classroom") and var service, "api", .. var rest] => await Call(context, service, string.Join('/', rest)),
            ["probe", ..] or ["chat"] => Reply.Of(true),
            ["storage", ..] when _options.Storage => new Reply(204, null),
            ["place"] or ["picture.png"] => null,
            _ when Pages.ContainsKey(path) => null,
            _ => Reply.Unknown,
        };
        if (reply is { } known)
        {
            await Send(context, known);
            return;
        }

        if (path == "picture.png")
        {
            context.Response.ContentType = "image/png";
            await typeof(BackendHost).Assembly.GetManifestResourceStream("Picture")!.CopyToAsync(context.Response.Body);
            return;
        }

        var isPlace = path == "place";
        var title = Pages.GetValueOrDefault(path, "");
        context.Response.ContentType = isPlace ? "application/json" : "text/html; charset=utf-8";
        await context.Response.WriteAsync(isPlace
            ? """{"status":"success","country":"Utopia","countryCode":"UT","region":"01","city":"Here","timezone":"UTC","query":"127.0.0.1"}"""
            : $"<!DOCTYPE html><title>{title}</title><h1>{title}</h1><p>{WebUtility.HtmlEncode(path)}</p>");
    }

    private async Task Send(HttpContext context, Reply reply)
    {
        if (reply.Status == 404)
            _options.Log?.Invoke($"!!! NOBODY SERVES {context.Request.Method} {context.Request.Path}");
        context.Response.StatusCode = reply.Status;
        if (reply.Status == 204)
            return;
        context.Response.ContentType = "application/json; charset=utf-8";
        await context.Response.WriteAsync(new JObject { ["Result"] = reply.Result, ["Error"] = reply.Problem }.ToString(Formatting.None));
    }

    private async Task<Reply> Call(HttpContext context, string service, string path)
    {
        var request = context.Request;
        if (!Read(request, path, out var body, out var problem))
            return Reply.Bad(problem);
        if ($"{request.Method} {path}" is "POST logs" or "POST marketing/SendLarkmoorEmail")
            return Reply.Of(true);
        var credentials = ((string?)request.Headers.Authorization)?.Split(' ');
        var account = await _provider.AccountOf(
            credentials is ["Bearer", var token] ? token : null, service == "world" ? "WrenfoldWorldAPI" : "WrenfoldClassroomAPI");
        if (account == null)
            return new Reply(401, null, "Who are you?");
        if (account.Data[service]?["User"] == null)
            return new Reply(403, null, "This account is for another program.");
        var call = new ServiceRequest(service, request.Method, path, request.Query, body, account);
        string answer;
        lock (account.Data)
        {
            var reply = SharedApi.Answer(call) ?? (service == "world" ? WorldApi.Answer(call) : ClassroomApi.Answer(call)) ?? Reply.Unknown;
            if (reply.Status != 200)
                return reply;
            // Once the lock is gone the account may change while it is being written.
            answer = reply.Result?.ToString(Formatting.None).Replace("{here}", Address) ?? "null";
        }

        if (request.Method != "GET")
            Accounts.Save(account);
        Keep(answer);
        return Reply.Of(new JRaw(answer));
    }

    private void Keep(string answer)
    {
        foreach (Match key in Regex.Matches(answer, "\"PassKey\":\"([^\"]+)\""))
            Secrets.Add(key.Groups[1].Value);
    }

    private static bool Read(HttpRequest request, string path, out JToken? body, out string problem)
    {
        body = null;
        problem = "";
        if (request.Method != "POST")
            return true;
        if (request.HasFormContentType)
        {
            problem = request.Form.Files is [{ Name: "file", FileName: "file", Length: > 0 }] ? "" : "There is no file.";
            return problem == "";
        }

        var text = new StreamReader(request.Body, Encoding.UTF8).ReadToEndAsync().GetAwaiter().GetResult();
        if (text != "" && !request.HasJsonContentType())
            problem = "The body must be JSON.";
        try
        {
            using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
            body = text == "" ? null : JToken.ReadFrom(reader);
        }
        catch (JsonException exception)
        {
            problem = exception.Message;
        }

        if (problem == "")
            problem = Members.Fault(Regex.Replace(path, "[0-9a-f-]{36}", "*"), body) ?? "";
        return problem == "";
    }
}

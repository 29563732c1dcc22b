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

/// <summary>The web server of a local backend: the services of both editions, the identity provider, downloads and web pages.</summary>
public sealed partial class BackendHost : IDisposable
{
    /// <summary>The answer of the service that locates the program by its IP address.</summary>
    private const string Location =
        """{"status":"success","country":"Utopia","countryCode":"UT","region":"01","city":"Here","timezone":"UTC","query":"127.0.0.1"}""";

    /// <summary>The titles of the web pages that the program opens or links to, by path.</summary>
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
    private readonly ApiHost _api;
    private readonly ConcurrentQueue<RequestRecord> _requests = [];

    private BackendHost(BackendOptions options)
    {
        _options = options;
        Accounts = new AccountBook(options.Folder == null ? null : Path.Combine(options.Folder, "accounts"), options.IsPersonal ? "Personal" : "Accounts");
        _provider = new IdentityProvider(options, Accounts, Faults, Secrets, Keys.LoadOrCreate(options.Folder));
        _api = new ApiHost(_provider, Accounts, Secrets);
        _application = Build();
    }

    public AccountBook Accounts { get; }

    public Faults Faults { get; } = new();

    public Secrets Secrets { get; } = new();

    /// <summary>All requests since the start. A personal backend runs for hours, so it records none.</summary>
    public IReadOnlyList<RequestRecord> Requests => [.. _requests];

    public string Address { get; private set; } = "";

    /// <summary>Handles the requests of "./tool backend COMMAND"; null if the backend takes no commands.</summary>
    internal Func<HttpContext, Task>? Commands { get; set; }

    public static BackendHost Start(BackendOptions? options = null)
    {
        var host = new BackendHost(options ?? new BackendOptions());
        try
        {
            // On another thread, because the caller's synchronization context would wait for itself.
            Task.Run(() => host._application.StartAsync()).GetAwaiter().GetResult();
        }
        catch
        {
            host.Dispose();
            throw;
        }

        host.Address = host._application.Urls.Single();
        return host;
    }

    /// <summary>The text of the deployment settings with which the program uses this backend.</summary>
    public string Settings()
    {
        var settings = new JObject
        {
            // The program uses HTTPS if the address has no scheme.
            ["Backend"] = _options.Tls ? new Uri(Address).Authority : Address,
            ["ClassroomSecret"] = _provider.Clients[IdentityProvider.ClassroomClient],
            ["WorldSecret"] = _provider.Clients[IdentityProvider.WorldClient],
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

    /// <summary>Refuses new requests, and waits up to a second for those that are being answered.</summary>
    public void Stop() => Task.Run(() => _application.StopAsync(TimeSpan.FromSeconds(1))).GetAwaiter().GetResult();

    public void Dispose() => Task.Run(async () => await _application.DisposeAsync()).GetAwaiter().GetResult();

    [GeneratedRegex("/{2,}")]
    private static partial Regex Slashes();

    private WebApplication Build()
    {
        // An empty builder, because the default one reads settings from the current folder and watches all files below it.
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
        _provider.AddServices(builder.Services);
        var application = builder.Build();
        application.Use(ReceiveCommand);
        application.Use(Record);
        application.UseRouting();
        application.UseAuthentication();
        _provider.MapEndpoints(application);
        // The default pattern ignores paths that end like a file name.
        application.MapFallback("{*path}", Serve);
        return application;
    }

    /// <summary>Handles commands, which are neither recorded nor subject to injected faults.</summary>
    private Task ReceiveCommand(HttpContext context, RequestDelegate next) =>
        Commands != null && context.Request.Path.StartsWithSegments("/command") ? Commands(context) : next(context);

    /// <summary>Records each request and the status of its answer.</summary>
    private async Task Record(HttpContext context, RequestDelegate next)
    {
        var request = context.Request;
        var isProvider = request.Path.StartsWithSegments("/auth");
        // The provider's queries and forms contain codes and tokens.
        var query = isProvider ? "" : request.QueryString.ToString();
        var body = isProvider || request.HasFormContentType ? "" : await ReadBody(request);
        var record = new RequestRecord(request.Method, $"{request.Path}{query}"[1..], body);
        if (!_options.IsPersonal)
            _requests.Enqueue(record);
        // The program may react to the answer before the rest of this method runs.
        context.Response.OnStarting(() =>
        {
            record.Status = context.Response.StatusCode;
            return Task.CompletedTask;
        });
        // The program sends voice samples to "api//voicesamples".
        request.Path = Slashes().Replace(request.Path, "/");
        try
        {
            await Answer(context, next);
        }
        finally
        {
            // Also after an exception: if the program gives up a request while its answer is delayed, the delay throws one.
            record.Status = context.RequestAborted.IsCancellationRequested ? 0 : context.Response.StatusCode;
            _options.Log?.Invoke(record.ToString());
        }
    }

    /// <summary>Answers a request, or answers it wrongly if a fault has been injected for it. Reports exceptions.</summary>
    private async Task Answer(HttpContext context, RequestDelegate next)
    {
        var request = context.Request;
        if (Faults.ProviderIsDown && request.Path.StartsWithSegments("/auth"))
        {
            context.Abort();
            return;
        }

        var fault = Faults.Take($"{request.Method} {request.Path.Value!.Trim('/')}");
        try
        {
            if (fault == null)
                await next(context);
            else
                await FaultInjector.Answer(context, next, fault);
        }
        catch (Exception exception) when (!context.RequestAborted.IsCancellationRequested)
        {
            await ReportFailure(context, exception);
        }
    }

    /// <summary>Reports an exception of a route to the person who runs the backend, and to the program.</summary>
    private async Task ReportFailure(HttpContext context, Exception exception)
    {
        // A personal backend logs no requests, but its errors belong in its log, too.
        await Console.Error.WriteLineAsync($"!!! FAILED: {context.Request.Method} {context.Request.Path}: {exception}");
        if (context.Response.HasStarted)
            context.Abort();
        else
            await Send(context, new Reply(StatusCodes.Status500InternalServerError, null, exception.Message));
    }

    /// <summary>Reads the body of a request, and rewinds it for the next reader.</summary>
    private static async Task<string> ReadBody(HttpRequest request)
    {
        request.EnableBuffering();
        var body = await new StreamReader(request.Body, Encoding.UTF8).ReadToEndAsync();
        request.Body.Position = 0;
        return body;
    }

    private async Task Serve(HttpContext context)
    {
        var response = context.Response;
        var path = context.Request.Path.Value!.Trim('/');
        switch (path.Split('/'))
        {
            case [AssetHost.Route, _, ..]:
                await AssetHost.Serve(context, path[(AssetHost.Route.Length + 1)..]);
                break;
            case [ReportHost.Route, var kind, var id]:
                await new ReportHost(_options, Accounts).Serve(context, kind, id);
                break;
            case [(ServiceNames.World or ServiceNames.Classroom) and var service, "api", .. var rest]:
                await Send(context, await _api.Answer(context.Request, service, string.Join('/', rest), Address));
                break;
            case ["probe", ..] or ["chat"]:
                await Send(context, Reply.Of(true));
                break;
            case ["storage", ..] when _options.Storage:
                response.StatusCode = StatusCodes.Status204NoContent;
                break;
            case ["place"]:
                response.ContentType = "application/json";
                await response.WriteAsync(Location);
                break;
            case ["picture.png"]:
                response.ContentType = "image/png";
                await typeof(BackendHost).Assembly.GetManifestResourceStream("Picture")!.CopyToAsync(response.Body);
                break;
            case var _ when Pages.TryGetValue(path, out var title):
                response.ContentType = "text/html; charset=utf-8";
                await response.WriteAsync($"<!DOCTYPE html><title>{title}</title><h1>{title}</h1><p>{WebUtility.HtmlEncode(path)}</p>");
                break;
            default:
                await Send(context, Reply.NotFound);
                break;
        }
    }

    private async Task Send(HttpContext context, Reply reply)
    {
        if (reply.Status == StatusCodes.Status404NotFound)
            _options.Log?.Invoke($"!!! NOT FOUND: {context.Request.Method} {context.Request.Path}");
        context.Response.StatusCode = reply.Status;
        context.Response.ContentType = "application/json; charset=utf-8";
        await context.Response.WriteAsync(new JObject { ["Result"] = reply.Result, ["Error"] = reply.Problem }.ToString(Formatting.None));
    }
}

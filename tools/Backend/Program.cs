using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Net.Http;
using System.Security.Cryptography;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>"./tool backend": starts the backend, or tells the running one what to do.</summary>
public static class Program
{
    private const string Usage = """
        ./tool backend [--fresh] [--tls] [--storage]     starts it, with new accounts and keys if asked
        ./tool backend fault "GET world/api/InGameFlags" STATUS|slow MS|cut|garbage|pages N|body JSON [--times N]
        ./tool backend life SECONDS|expire|refuse|down   what the identity provider does with its tokens
        ./tool backend mend                              ends all faults
        ./tool backend log                               lists the requests as they were sent
        ./tool backend leaks FOLDER                      looks for secrets that lie open
        """;

    private static string Folder => Path.GetFullPath("build/backend");

    private static string RunningFile => RunningBackend.NoteIn(Folder);

    public static async Task<int> Main(string[] arguments)
    {
        // As the program's browser it gets an address and nothing else.
        if (arguments is [var page] && page.StartsWith("http", StringComparison.Ordinal))
            return await Visit(page);
        if (arguments is ["personal", var dataFolder, var edition])
            return RunPersonal(dataFolder, edition);
        if (arguments.All(static argument => argument is "--fresh" or "--tls" or "--storage"))
            return Run(arguments);
        if (arguments[0] is "fault" or "life" or "expire" or "refuse" or "down" or "mend" or "log" or "leaks" or "ready")
            return await Tell(arguments);
        Console.Error.WriteLine(Usage);
        return 1;
    }

    private static async Task<int> Visit(string page)
    {
        var account = Environment.GetEnvironmentVariable("WRENFOLD_AS") ?? "";
        try
        {
            await (Environment.GetEnvironmentVariable("WRENFOLD_DATA") is { Length: > 0 } dataFolder
                ? new PersonalBackend(dataFolder).SignIn(page, account)
                : Visitor.Visit(page, account));
            return 0;
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException)
        {
            Console.Error.WriteLine($"The sign-in page did not answer: {exception.Message}");
            return 1;
        }
    }

    private static int RunPersonal(string dataFolder, string edition)
    {
        try
        {
            new PersonalBackend(dataFolder).Run(edition);
            return 0;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException or ArgumentException)
        {
            Console.Error.WriteLine($"The backend of {dataFolder} cannot run: {exception.Message}");
            return 1;
        }
    }

    private static int Run(string[] arguments)
    {
        if (arguments.Contains("--fresh") && Directory.Exists(Folder))
            Directory.Delete(Folder, recursive: true);
        PrivateFiles.CreateFolder(Folder);
        var options = new BackendOptions
        {
            Folder = Folder,
            Tls = arguments.Contains("--tls"),
            Storage = arguments.Contains("--storage"),
            Log = Console.WriteLine,
        };
        var key = Convert.ToHexString(RandomNumberGenerator.GetBytes(16));
        using var host = RunningBackend.Start(options, key);
        PrivateFiles.Write(Path.Combine(Folder, "deployment.json"), host.Settings());
        host.Commands = context => Obey(host, key, context);
        Console.WriteLine($"The backend runs at {host.Address}. Its accounts:");
        foreach (var account in host.Accounts.All)
            Console.WriteLine($"  {account.Name,-10} {account.FullName}");
        Console.WriteLine("Play with it: ./play [classroom] --backend local [--as ACCOUNT]. Ctrl+C ends it.");
        using var end = new ManualResetEventSlim();
        Console.CancelKeyPress += (_, pressed) =>
        {
            pressed.Cancel = true;
            end.Set();
        };
        AppDomain.CurrentDomain.ProcessExit += (_, _) => end.Set();
        end.Wait();
        return 0;
    }

    private static async Task<int> Tell(string[] arguments)
    {
        try
        {
            var running = JObject.Parse(await File.ReadAllTextAsync(RunningFile));
            using var client = new HttpClient(new HttpClientHandler { ServerCertificateCustomValidationCallback = static (_, _, _, _) => true });
            client.DefaultRequestHeaders.Add("Key", (string)running["key"]!);
            using var response = await client.PostAsync($"{running["address"]}/command", new StringContent(new JArray(arguments).ToString()));
            Console.WriteLine(await response.Content.ReadAsStringAsync());
            return response.IsSuccessStatusCode ? 0 : 1;
        }
        catch (Exception exception) when (exception is IOException or HttpRequestException)
        {
            Console.Error.WriteLine("No backend is running: start one with ./tool backend.");
            return 1;
        }
    }

    private static async Task Obey(BackendHost host, string key, HttpContext context)
    {
        if (context.Request.Headers["Key"] != key)
        {
            context.Response.StatusCode = 403;
            return;
        }

        var body = await new StreamReader(context.Request.Body, Encoding.UTF8).ReadToEndAsync();
        var arguments = JArray.Parse(body).Select(static part => (string)part!).ToArray();
        string answer;
        try
        {
            answer = Obey(host, arguments);
        }
        catch (Exception exception) when (exception is ArgumentException or FormatException or IOException)
        {
            context.Response.StatusCode = 400;
            answer = exception.Message;
        }

        await context.Response.WriteAsync(answer);
    }

    private static string Obey(BackendHost host, string[] arguments)
    {
        var times = Array.IndexOf(arguments, "--times") is >= 0 and var place ? Number(arguments[place + 1]) : int.MaxValue;
        switch (arguments)
        {
            case ["fault", var request, "slow" or "pages", var amount, ..]:
                host.Faults.Add(request, arguments[2], Number(amount), times);
                break;
            case ["fault", var request, "body", var body, ..]:
                host.Faults.Add(new Fault(request, "body", Body: body) { Left = times });
                break;
            case ["fault", var request, var kind, ..]:
                host.Faults.Add(request, kind, times: times);
                break;
            case ["life", var seconds]:
                host.Faults.TokenLife = Number(seconds);
                break;
            case ["expire"]:
                host.Faults.Expired = DateTimeOffset.UtcNow;
                break;
            case ["refuse"]:
                host.Faults.RefusesRefresh = true;
                break;
            case ["down"]:
                host.Faults.ProviderIsDown = true;
                break;
            case ["mend"]:
                host.Faults.Mend();
                break;
            case ["log"]:
                return string.Join('\n', host.Requests);
            case ["leaks", var folder]:
                var files = host.Secrets.FilesWith(folder);
                var posts = host.Requests
                    .Where(request => host.Secrets.IsIn(request.Body) || host.Secrets.IsIn(request.Address))
                    .Select(static request => request.Address);
                return $"{host.Secrets.Count} secrets were given out. Found in: {string.Join(", ", files.Concat(posts).DefaultIfEmpty("nothing"))}.";
            case ["ready"]:
                return host.Address;
            default:
                throw new ArgumentException(Usage);
        }

        return "Done.";
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

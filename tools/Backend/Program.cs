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

/// <summary>
/// Starts a test backend or the personal backend of ./play, sends a command to a running test backend, or signs a program in without a browser.
/// </summary>
public static class Program
{
    private const string Usage = """
        ./tool backend [--fresh] [--tls] [--storage]     starts the backend; --fresh deletes its accounts and keys first,
                                                         --tls serves HTTPS with a certificate that the program refuses, and
                                                         --storage accepts uploads, so that the program also sends recordings
        ./tool backend fault "GET world/api/InGameFlags" STATUS|slow MS|done STATUS|cut|garbage|pages N|body JSON [--times N]
        ./tool backend life SECONDS                      sets the lifetime of new access tokens
        ./tool backend expire                            makes all present access tokens expire
        ./tool backend refuse                            makes the identity provider refuse refresh tokens
        ./tool backend down                              makes the identity provider drop all connections
        ./tool backend mend                              ends all faults
        ./tool backend log                               lists the requests
        ./tool backend leaks FOLDER                      searches the folder and the requests for secrets in plain text
        """;

    private static string Folder => Path.GetFullPath("build/backend");

    public static async Task<int> Main(string[] arguments)
    {
        // The program starts this one as its browser, with only an address.
        if (arguments is [var page] && page.StartsWith("http", StringComparison.Ordinal))
            return await SignIn(page);
        if (arguments is ["personal", var dataFolder, var edition])
            return RunPersonal(dataFolder, edition);
        if (arguments.All(static argument => argument is "--fresh" or "--tls" or "--storage"))
            return Run(arguments);
        if (arguments[0] is "fault" or "life" or "expire" or "refuse" or "down" or "mend" or "log" or "leaks" or "ready")
            return await SendCommand(arguments);
        Console.Error.WriteLine(Usage);
        return 1;
    }

    private static async Task<int> SignIn(string page)
    {
        var account = Environment.GetEnvironmentVariable("WRENFOLD_AS") ?? "";
        try
        {
            await (Environment.GetEnvironmentVariable("WRENFOLD_DATA") is { Length: > 0 } dataFolder
                ? new PersonalBackend(dataFolder).SignIn(page, account)
                : Visitor.Visit(page, account));
            return 0;
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The sign-in failed: {exception.Message}");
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
        using var folderLock = LockFolder();
        if (folderLock == null)
        {
            Console.Error.WriteLine("A backend is running already. End it first, or send it a command.");
            return 1;
        }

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
        const int CommandKeyBytes = 16;
        var key = Convert.ToHexString(RandomNumberGenerator.GetBytes(CommandKeyBytes));
        using var host = RunningBackend.Start(options, key);
        PrivateFiles.Write(Path.Combine(Folder, "deployment.json"), host.Settings());
        host.Commands = context => ReceiveCommand(host, key, context);
        Console.WriteLine($"The backend runs at {host.Address}. Its accounts:");
        foreach (var account in host.Accounts.All)
            Console.WriteLine($"  {account.Name,-10} {account.FullName}");
        Console.WriteLine("Play with it: ./play [classroom] --backend local [--as ACCOUNT]. Ctrl+C ends it.");
        WaitForExit();
        return 0;
    }

    /// <summary>Reserves the folder for this backend, because two of them would overwrite each other's accounts. Returns null if another one has it.</summary>
    private static FileStream? LockFolder()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Folder)!);
        try
        {
            // Beside the folder, which "--fresh" deletes.
            return new FileStream(Folder + ".lock", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    private static void WaitForExit()
    {
        using var end = new ManualResetEventSlim();
        Console.CancelKeyPress += (_, pressed) =>
        {
            pressed.Cancel = true;
            end.Set();
        };
        AppDomain.CurrentDomain.ProcessExit += (_, _) => end.Set();
        end.Wait();
    }

    private static async Task<int> SendCommand(string[] arguments)
    {
        try
        {
            var running = JObject.Parse(await File.ReadAllTextAsync(RunningBackend.AddressFile(Folder)));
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

    private static async Task ReceiveCommand(BackendHost host, string key, HttpContext context)
    {
        if (context.Request.Headers["Key"] != key)
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        var body = await new StreamReader(context.Request.Body, Encoding.UTF8).ReadToEndAsync();
        var arguments = JArray.Parse(body).Select(static part => (string)part!).ToArray();
        string answer;
        try
        {
            answer = await Execute(host, arguments);
        }
        catch (Exception exception) when (exception is ArgumentException or FormatException or IOException)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            answer = exception.Message;
        }

        await context.Response.WriteAsync(answer);
    }

    private static async Task<string> Execute(BackendHost host, string[] arguments)
    {
        var timesOption = Array.IndexOf(arguments, "--times");
        var times = timesOption < 0 ? Fault.Endless : Number(arguments.ElementAtOrDefault(timesOption + 1) ?? "");
        switch (arguments)
        {
            case ["fault", var request, "slow" or "done" or "pages", var amount, ..]:
                host.Faults.Add(request, arguments[2], Number(amount), times);
                break;
            case ["fault", var request, "body", var body, ..]:
                host.Faults.Add(new Fault(request, "body", Body: body) { Left = times });
                break;
            case ["fault", var request, not ("slow" or "done" or "pages" or "body") and var kind, ..]:
                host.Faults.Add(request, kind, times: times);
                break;
            case ["life", var seconds]:
                host.Faults.TokenLifeSeconds = Number(seconds);
                break;
            case ["expire"]:
                await host.Faults.ExpireTokens();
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
                return FindLeaks(host, folder);
            case ["ready"]:
                return host.Address;
            default:
                throw new ArgumentException(Usage);
        }

        return "Done.";
    }

    private static string FindLeaks(BackendHost host, string folder)
    {
        var files = host.Secrets.FilesWith(folder);
        var requests = host.Requests
            .Where(request => host.Secrets.IsIn(request.Body) || host.Secrets.IsIn(request.Address))
            .Select(static request => request.Address);
        return $"{host.Secrets.Count} secrets were given out. Found in: {string.Join(", ", files.Concat(requests).DefaultIfEmpty("nothing"))}.";
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>One account: all that the services keep of it, as JSON whose names are written by hand.</summary>
public sealed class Account(string name, JObject data)
{
    public string Name { get; } = name;

    /// <summary>What is kept, by service and path. Lock it to read or change it.</summary>
    public JObject Data { get; } = data;

    public string Id => (string)Data["Id"]!;

    public string FullName => (string)Data["FullName"]!;

    /// <summary>What the account is for, as the sign-in page tells it; null if it goes without saying.</summary>
    public string? About => (string?)Data["About"];

    /// <summary>The host on which the account's data lies; null leaves it to the program.</summary>
    public string? Region => (string?)Data["Region"];

    /// <summary>Whether the account is meant for the edition that uses this service.</summary>
    public bool IsFor(string service)
    {
        lock (Data)
            return Data[service]?["User"] != null;
    }

    /// <summary>A list of a service; it begins empty.</summary>
    public JArray List(string service, string name)
    {
        var kept = (JObject)(Data[service] ??= new JObject());
        return (JArray)(kept[name] ??= new JArray());
    }

    /// <summary>A number that the account remembers, or 0.</summary>
    public int Flag(int key, string service = "world")
    {
        lock (Data)
            return (int?)List(service, "InGameFlags").FirstOrDefault(flag => (int)flag["Key"]! == key)?["Value"] ?? 0;
    }
}

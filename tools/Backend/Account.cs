using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>A user's account, with everything that the services store for it.</summary>
public sealed class Account(string name, JObject data)
{
    public string Name { get; } = name;

    /// <summary>The account's own fields, and one object of stored data for each service. Lock it to read or change it.</summary>
    public JObject Data { get; } = data;

    public string Id { get; } = (string)data["Id"]!;

    public string FullName { get; } = (string)data["FullName"]!;

    /// <summary>The description on the sign-in page; null shows the full name instead.</summary>
    public string? About { get; } = (string?)data["About"];

    /// <summary>Whether the account is meant for the edition that uses this service.</summary>
    public bool IsFor(string service)
    {
        lock (Data)
            return Data[service]?["User"] != null;
    }

    /// <summary>A list in the data of a service, which is created on first use.</summary>
    public JArray List(string service, string name)
    {
        var stored = (JObject)(Data[service] ??= new JObject());
        return (JArray)(stored[name] ??= new JArray());
    }

    /// <summary>The value of an in-game flag of the world; 0 if it was never set.</summary>
    public int Flag(int key) => FindFlag(key, ServiceNames.World) ?? 0;

    /// <summary>The value of an in-game flag; null if it was never set.</summary>
    public int? FindFlag(int key, string service)
    {
        lock (Data)
            return (int?)((JArray?)Data[service]?["InGameFlags"])?.FirstOrDefault(flag => (int)flag["Key"]! == key)?["Value"];
    }
}

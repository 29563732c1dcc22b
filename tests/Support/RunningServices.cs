using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Tech.Flow;

namespace Tests.Support;

/// <summary>Reads the program's private list of running services, so that tests can find leaks, and remove the services that they leave behind.</summary>
internal static class RunningServices
{
    private static readonly FieldInfo Slots = typeof(ServiceRegistry).GetField("_services", BindingFlags.NonPublic | BindingFlags.Static)!;

    /// <summary>A copy of the list, in the order in which the services were created.</summary>
    public static List<Service> All => [.. ((Service?[])Slots.GetValue(null)!).OfType<Service>()];
}

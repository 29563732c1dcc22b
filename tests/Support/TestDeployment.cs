using System.IO;
using Tech.General;

namespace Tests.Support;

/// <summary>Replaces the deployment settings, which name the backend and other servers.</summary>
internal static class TestDeployment
{
    /// <param name="json">The text of a settings file, such as that of a local backend.</param>
    public static void Use(string json)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, json);
        DeploymentSettings.Current = DeploymentSettings.Read(file);
        File.Delete(file);
    }
}

using System;
using System.IO;
using Tech.General;

namespace Tests.Support;

/// <summary>Replaces the deployment settings, which name the backend and other servers.</summary>
internal static class TestDeployment
{
    /// <summary>Makes the program read a settings file as it does at its start.</summary>
    /// <param name="json">The text of a settings file, such as that of a local backend.</param>
    public static void Use(string json)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, json);
        Environment.SetEnvironmentVariable(DeploymentSettings.Variable, file);
        ProgramStatics.Restore(typeof(DeploymentSettings));
        _ = DeploymentSettings.Current;
        Environment.SetEnvironmentVariable(DeploymentSettings.Variable, null);
        File.Delete(file);
    }
}

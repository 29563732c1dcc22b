using System;
using System.IO;
using Tech.General;

namespace Tests.Support;

/// <summary>Replaces the deployment settings, which name the backend and other servers.</summary>
internal static class TestDeployment
{
    private const string Variable = "WRENFOLD_DEPLOYMENT";

    /// <summary>Makes the program read a settings file as it does at its start.</summary>
    /// <param name="json">The text of a settings file, such as that of a local backend.</param>
    public static void Use(string json)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, json);
        Environment.SetEnvironmentVariable(Variable, file);
        ProgramStatics.Restore(typeof(DeploymentSettings));
        _ = DeploymentSettings.Current;
        Environment.SetEnvironmentVariable(Variable, null);
        File.Delete(file);
    }
}

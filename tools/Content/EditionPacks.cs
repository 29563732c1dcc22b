using System;
using System.IO;
using System.Text;
using Client.UIs.DebugMenu;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Velmont.Wrenfold.Shared.Build;

namespace WrenfoldTools.Content;

/// <summary>Writes the small packs that make the common content an edition, one for users and one for developers.</summary>
public static class EditionPacks
{
    public const string ManifestPath = "BuildInfo/Internals/buildinfo";

    private const string AutomationParametersFile = "AutomationParameters.txt";

    private static readonly JsonSerializerSettings Strict = new()
    {
        MissingMemberHandling = MissingMemberHandling.Error,
        Converters = [new StringEnumConverter()],
    };

    /// <param name="folder">Holds a file for each edition.</param>
    /// <param name="output">Where the packs go.</param>
    /// <param name="time">The time of the build.</param>
    /// <param name="complete">Adds what only this build knows.</param>
    /// <exception cref="ContentException">A file can't be understood.</exception>
    public static void Write(string folder, string output, DateTime time, Action<BuildManifest>? complete = null)
    {
        var (commit, branch) = FindSource();
        foreach (var file in Directory.EnumerateFiles(folder, "*.json"))
        {
            foreach (var configuration in new[] { BuildConfiguration.Release, BuildConfiguration.Debug })
            {
                var manifest = Read(file);
                manifest.Configuration = configuration;
                manifest.DevBuild = configuration == BuildConfiguration.Debug;
                manifest.CommitID = commit;
                manifest.Branch = branch;
                manifest.Time = time;
                manifest.EngineVersion = Application.EngineVersion;
                manifest.InitialServerRegion ??= "";
                complete?.Invoke(manifest);
                var name = $"{Path.GetFileNameWithoutExtension(file)}-{configuration}.pack".ToLowerInvariant();
                // Under a name of its own first: both editions may be started at once.
                var unfinished = Path.Combine(output, $"{name}-{Environment.ProcessId}");
                using (var pack = new PackWriter(unfinished))
                {
                    pack.Add(ManifestPath, nameof(TextAsset), manifest.Write());
                    if (manifest.DevBuild)
                        pack.Add(AutomationParameters.ResourcePath, nameof(TextAsset), File.ReadAllBytes(Path.Combine(folder, AutomationParametersFile)));
                    pack.Save();
                }

                File.Move(unfinished, Path.Combine(output, name), overwrite: true);
            }
        }
    }

    private static BuildManifest Read(string file)
    {
        try
        {
            return JsonConvert.DeserializeObject<BuildManifest>(File.ReadAllText(file), Strict)
                ?? throw new ContentException("there is nothing in it", file);
        }
        catch (JsonException exception)
        {
            throw new ContentException(exception.Message, file);
        }
    }

    /// <summary>Sources that came without their history have neither.</summary>
    private static (string Commit, string Branch) FindSource()
    {
        try
        {
            var answer = ExternalProgram.Run("git", "git", "rev-parse", "HEAD", "--abbrev-ref", "HEAD");
            var lines = Encoding.UTF8.GetString(answer).Split('\n');
            return (lines[0], lines[1]);
        }
        catch (ContentException)
        {
            return ("", "");
        }
    }
}

using System;
using System.IO;
using System.Text;
using Client.UIs.DebugMenu;
using EngineClient;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Velmont.Wrenfold.Shared.Build;

namespace WrenfoldTools.Content;

/// <summary>Writes the small packs that turn the common content into an edition: a release and a debug build for each.</summary>
public static class EditionPacks
{
    private const string AutomationParametersFile = "AutomationParameters.txt";

    private static readonly JsonSerializerSettings Strict = new()
    {
        MissingMemberHandling = MissingMemberHandling.Error,
        Converters = [new StringEnumConverter()],
    };

    /// <summary>Writes the packs of all editions.</summary>
    /// <param name="folder">The folder with a manifest for each edition.</param>
    /// <param name="output">The folder for the packs.</param>
    /// <param name="time">The time of the build.</param>
    /// <param name="complete">Sets further values of each manifest.</param>
    /// <exception cref="ContentException">A manifest is invalid.</exception>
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
                WritePack(manifest, folder, Path.Combine(output, name));
            }
        }
    }

    private static void WritePack(BuildManifest manifest, string folder, string file)
    {
        // Both editions may be started, and so built, at the same time. The writer would give its unfinished file the same name in both processes.
        var temporaryFile = $"{file}-{Environment.ProcessId}";
        using (var pack = new PackWriter(temporaryFile))
        {
            pack.Add(BaseGame.ManifestPath, nameof(TextAsset), manifest.Write());
            if (manifest.DevBuild)
                pack.Add(AutomationParameters.ResourcePath, nameof(TextAsset), File.ReadAllBytes(Path.Combine(folder, AutomationParametersFile)));
            pack.Save();
        }

        File.Move(temporaryFile, file, overwrite: true);
    }

    private static BuildManifest Read(string file)
    {
        // Problems name their file relative to the content folder.
        var source = Path.GetRelativePath("content", file);
        try
        {
            return JsonConvert.DeserializeObject<BuildManifest>(File.ReadAllText(file), Strict)
                ?? throw new ContentException("the file is empty", source);
        }
        catch (JsonException exception)
        {
            throw new ContentException(exception.Message, source);
        }
    }

    /// <summary>The commit and branch of the sources; both are empty if Git is missing or the project folder is not a repository.</summary>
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

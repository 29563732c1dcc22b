using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.Assets;

/// <summary>From the files of the content to the table that the program reads.</summary>
public sealed class MappingStepTests : HostTestBase
{
    private readonly string _folder = Directory.CreateTempSubdirectory("mappings").FullName;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Nothing is made yet in this test, so all of them arrive as what stands in for them.</summary>
    [Fact]
    public void EveryKeyOfTheProgramLoads()
    {
        var loaders = new Dictionary<string, Func<object, Transient>>
        {
            [".prefab"] = static key => Asset.LoadAsync<ObjectTemplate>(key),
            [".png"] = static key => Asset.LoadAsync<Sprite>(key),
            [".wav"] = static key => Asset.LoadAsync<AudioClip>(key),
            [".txt"] = static key => Asset.LoadAsync<TextAsset>(key),
            [".shader"] = static key => Asset.LoadAsync<Shader>(key),
            [".mat"] = static key => Asset.LoadAsync<Material>(key),
            [".controller"] = static key => Asset.LoadAsync<AnimatorAsset>(key),
            [".asset"] = static key => Asset.LoadAsync<Sample>(key),
            [".anim"] = static key => Asset.LoadAsync<AnimationClip>(key),
            [""] = static key => Asset.LoadAsync<EngineObject>(key),
        };
        var warnings = new List<string>();
        void Keep(string text, string stack, LogKind kind) => warnings.Add(text);
        Build(Path.Combine(ProjectFolder.Top, "content"));
        EngineLog.Message += Keep;
        AssetMappings.Initialize();
        EngineLog.Message -= Keep;
        Assert.Empty(warnings);

        var loads = Asset.Mappings.Where(static pair => pair.Key is Enum)
            .Select(pair => loaders[Path.GetExtension(pair.Value[0])](pair.Key)).ToArray();
        Assert.True(loads.Length > 2000);
        var console = Console.Error;
        Console.SetError(TextWriter.Null);
        Frames(3);
        Console.SetError(console);
        Assert.All(loads, static load => Assert.True(load.IsDeleted));
    }

    [Fact]
    public void FilesFindTheirKeys()
    {
        Write("tables/asset-keys.json", """
            { "scenes": [], "paths": [ { "path": "Songs/{song}/Words" } ], "enumerations": [
              { "type": "Client.Assets.Shaders", "folder": "World", "complete": true, "members": [
                { "member": "Water", "assetType": "sprite" },
                { "member": "Outline", "assetType": "sprite", "alsoWrittenAs": [ "out_line" ] },
                { "member": "Unlit", "assetType": "sprite", "optional": true } ] },
              { "type": "Client.Assets.Localisation", "folder": "Texts", "members": [ { "member": "Ko", "assetType": "textAsset" } ] } ] }
            """);
        Write("assets/World/Water.txt", "");
        Write("assets/Texts/th-TH.csv", "");
        Write("assets/Texts/Localised/en-UK/Colour.txt", "");
        Write("assets/Texts/Localised/en-US/Colour.txt", "");
        Write("assets/Songs/Ducks/Words.json", "{}");
        Write("assets/Songs/Ducks/Notes.json", "{}");
        Build(Path.Combine(_folder, "content"));
        AssetMappings.TeachingCultureString = "en-US";
        AssetMappings.Initialize();

        Assert.Equal(
            [
                "Water: World/Water.txt World/Water.png",
                "Outline: World/out_line.png",
                "Ko: Texts/Ko.txt",
                "ThTH: Texts/th-TH.csv",
                "Songs/Ducks/Words.json: Songs/Ducks/Words.json",
                "Texts/Localised/en-US/Colour.txt: Texts/Localised/en-US/Colour.txt",
            ],
            Asset.Mappings.Select(static pair => $"{pair.Key}: {string.Join(' ', pair.Value)}"));

        Write("assets/Texts/thTH.csv", "");
        var problem = Assert.Single(Run(Path.Combine(_folder, "content")).Problems);
        Assert.Contains("ThTH", problem.ToString());
    }

    private void Build(string sources)
    {
        Assert.Empty(Run(sources).Problems);
        ContentPack.Mount(Path.Combine(_folder, "out", "content.pack"));
    }

    private ContentReport Run(string sources) => ContentBuild.Run(new ContentOptions
    {
        Sources = sources,
        Output = Path.Combine(_folder, "out"),
        Steps = [new MappingStep(), .. sources.StartsWith(_folder, StringComparison.Ordinal) ? [new AssetStep()] : Array.Empty<IContentStep>()],
    });

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private sealed class Sample : AuthoredAsset;
}

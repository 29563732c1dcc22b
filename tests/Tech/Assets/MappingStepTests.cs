/*
 * Runs the mapping step on the project's real content and on small made-up folders, then checks
 * the mappings the program reads from the result. The flow is the same in the first two tests:
 * build a pack, mount it, call AssetMappings.Initialize, and compare the static Asset.Mappings.
 * The last test only builds, because it looks for the problem the build reports.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.Assets;

/// <summary>Tests the content step that assigns files to the program's asset keys.</summary>
public sealed class MappingStepTests : HostTestBase
{
    private readonly ContentFolder _content;

    public MappingStepTests() => _content = Own(new ContentFolder());

    /// <summary>The pack contains only the mappings, so every asset loads as a placeholder.</summary>
    [Fact]
    public void EveryAssetKeyOfTheProgramCanBeLoaded()
    {
        // The loader is chosen by the extension of a key's first file, and the empty entry serves
        // files without one. An extension that is missing here throws in the lookup below, so a
        // new kind of asset needs its own entry.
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
        // Takes down messages of any kind, so Initialize must stay entirely silent.
        void Collect(string text, string stack, LogKind kind) => warnings.Add(text);
        var options = new ContentOptions { Sources = ProjectFolder.PathOf("content"), Output = _content.Output, Steps = [new MappingStep()] };
        Assert.Empty(ContentBuild.Run(options).Problems);
        ContentPack.Mount(options.PackFile);
        // Listens only during Initialize, because the placeholders loaded later write warnings of
        // their own.
        EngineLog.Message += Collect;
        AssetMappings.Initialize();
        EngineLog.Message -= Collect;
        Assert.Empty(warnings);

        // Only enumeration keys are loaded; mappings under a path are skipped. ToArray starts each
        // load once and keeps it for the check at the end.
        var loads = Asset.Mappings.Where(static pair => pair.Key is Enum)
            .Select(pair => loaders[Path.GetExtension(pair.Value[0])](pair.Key)).ToArray();
        // Writes keys as the table does, with the full type name and the member, such as
        // Client.Assets.Shaders.Water.
        var keys = Asset.Mappings.Keys.OfType<Enum>().Select(static key => $"{key.GetType().FullName}.{key}").ToHashSet();
        var table = KeyTable.Parse(File.ReadAllText(ProjectFolder.PathOf($"content/{KeyTable.File}")));
        // A row may lack a mapping only if it is marked as optional.
        Assert.DoesNotContain(table.Rows, row => !row.IsOptional && !keys.Contains(row.Key));
        // Each of the thousands of placeholders writes a warning.
        using (new RedirectedErrorOutput(TextWriter.Null))
            Frames(3);
        Assert.All(loads, static load => Assert.True(load.IsDeleted));
    }

    [Fact]
    public void MappingStepAssignsFilesToAssetKeys()
    {
        // Covers the ways a key gets its files. Water has a text file and also gets the .png that
        // its type calls for. Outline has no file and takes the other spelling, out_line.png.
        // Unlit has none either but is optional, so it is left out. Ko gets Texts/Ko.txt from its
        // type.
        _content.Write("tables/asset-keys.json", """
            { "scenes": [], "paths": [ { "path": "Songs/{song}/Words" } ], "enumerations": [
              { "type": "Client.Assets.Shaders", "folder": "World", "complete": true, "members": [
                { "member": "Water", "assetType": "sprite" },
                { "member": "Outline", "assetType": "sprite", "alsoWrittenAs": [ "out_line" ] },
                { "member": "Unlit", "assetType": "sprite", "optional": true } ] },
              { "type": "Client.Assets.Localisation", "folder": "Texts", "members": [ { "member": "Ko", "assetType": "textAsset" } ] } ] }
            """);
        _content.Write("assets/World/Water.txt", "");
        // No member is listed for this file; its name becomes the key ThTH, without the hyphen.
        _content.Write("assets/Texts/th-TH.csv", "");
        _content.Write("assets/Texts/Localised/en-UK/Colour.txt", "");
        _content.Write("assets/Texts/Localised/en-US/Colour.txt", "");
        _content.Write("assets/Songs/Ducks/Words.json", "{}");
        // Does not fit the path pattern, which asks for a file called Words, so it gets no
        // mapping.
        _content.Write("assets/Songs/Ducks/Notes.json", "{}");
        _content.BuildAndMount(new MappingStep(), new AssetStep());
        // Must be set before Initialize, which keeps the Colour file of this culture and drops the
        // one for en-UK.
        AssetMappings.TeachingCultureString = "en-US";
        AssetMappings.Initialize();

        // Compares the order of the mappings too, as well as the order of files within a key.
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
    }

    [Fact]
    public void MappingStepReportsTwoFilesForOneAssetKey()
    {
        _content.Write("tables/asset-keys.json", """
            { "scenes": [], "paths": [], "enumerations": [ { "type": "Client.Assets.Localisation", "folder": "Texts", "members": [] } ] }
            """);
        // Both names turn into ThTH once the hyphen is dropped, so the step cannot tell which file
        // the key means.
        _content.Write("assets/Texts/th-TH.csv", "");
        _content.Write("assets/Texts/thTH.csv", "");
        // The pair must lead to a single problem, not one for each file.
        var problem = Assert.Single(_content.Build(new MappingStep(), new AssetStep()).Problems);
        Assert.Contains("ThTH", problem.ToString());
    }

    /// <summary>
    /// Gives keys of .asset files a concrete type to load.
    /// </summary>
    private sealed class Sample : AuthoredAsset;
}

/*
 * Writes files into a temporary assets folder and runs the asset step over them. The first test
 * mounts the result and loads it as the program would, through a scene, its template and a sprite.
 * The others only build, and check that a faulty file is reported as a problem with its path and,
 * for JSON, its line.
 */
using System.Linq;
using GameEngine;
using SkiaSharp;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests that the content builder turns files of the assets folder into assets that the program loads.</summary>
public sealed class AssetStepTests : EngineTest
{
    private readonly ContentFolder _content = new();

    [Fact]
    public void AssetStepTurnsFilesIntoAssetsAtTheirPath()
    {
        // Assets refer to each other by their path below the assets folder, without an extension:
        // the template names World/Wood, and the scene names World/Door.
        _content.Write("assets/World/Door.template.json", """{ "name": "Door", "components": [ { "type": "SpriteRenderer", "sprite": "World/Wood" } ] }""");
        _content.Write("assets/World/Street.scene.json", """{ "roots": [ { "template": "World/Door", "name": "Entrance" } ] }""");
        _content.Write("assets/World/Names.txt", "Anna");
        using (var picture = new SKBitmap(6, 4))
            _content.Write("assets/World/Wood.png", picture.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        _content.BuildAndMount(new AssetStep());

        // The scene is loaded by its name alone, without the folder World.
        Scenes.LoadAsync("Street");
        Host.Step();

        // The object is found as "Entrance", so the name in the scene takes precedence over the
        // template's "Door". Its sprite proves that the picture was linked too.
        var sprite = SceneObject.FindActive("Entrance")!.Get<SpriteRenderer>()!.Sprite!;
        Assert.Equal((6, 4), (sprite.Texture.Width, sprite.Texture.Height));
        Assert.Equal("Anna", ContentPack.Load<TextAsset>("World/Names")!.Text);
    }

    [Fact]
    public void AssetStepNamesTheLineOfInvalidJson()
    {
        _content.Write("assets/Door.template.json", "{\n  \"name\": \"Door\"\n  \"layer\": 3\n}");
        Assert.StartsWith("content/assets/Door.template.json(3): ", _content.Build(new AssetStep()).Problems.Single().ToString());
    }

    [Fact]
    public void AssetStepRefusesADamagedPicture()
    {
        using var picture = new SKBitmap(60, 40);
        var file = picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        // Half of the file still starts like a PNG, so the damage shows only when the picture is
        // read further.
        _content.Write("assets/Wood.png", file[..(file.Length / 2)]);
        Assert.StartsWith("content/assets/Wood.png: the picture is damaged", _content.Build(new AssetStep()).Problems.Single().ToString());
    }

    public override void Dispose()
    {
        _content.Dispose();
        base.Dispose();
    }
}

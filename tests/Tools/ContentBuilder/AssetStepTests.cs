using System.IO;
using System.Linq;
using GameEngine;
using SkiaSharp;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>From files in the assets folder to objects of the running program.</summary>
public sealed class AssetStepTests : EngineTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("assets").FullName;

    [Fact]
    public void FilesBecomeAssetsAtTheirPath()
    {
        Write("World/Door.template.json", """{ "name": "Door", "components": [ { "type": "SpriteRenderer", "sprite": "World/Wood" } ] }""");
        Write("World/Street.scene.json", """{ "roots": [ { "template": "World/Door", "name": "Entrance" } ] }""");
        Write("World/Names.txt", "Anna");
        using (var picture = new SKBitmap(6, 4))
            Write("World/Wood.png", picture.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        Assert.Empty(Build().Problems);
        ContentPack.Mount(Path.Combine(_folder, "out", "content.pack"));

        Scenes.LoadAsync("Street");
        Host.Step();

        var sprite = SceneObject.FindActive("Entrance")!.Get<SpriteRenderer>()!.Sprite!;
        Assert.Equal((6, 4), (sprite.Texture.Width, sprite.Texture.Height));
        Assert.Equal("Anna", ContentPack.Load<TextAsset>("World/Names")!.Text);
    }

    [Fact]
    public void NamesTheLineOfBrokenText()
    {
        Write("Door.template.json", "{\n  \"name\": \"Door\"\n  \"layer\": 3\n}");
        Assert.StartsWith("content/assets/Door.template.json(3): ", Build().Problems.Single().ToString());
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private void Write(string file, string text) => Write(file, System.Text.Encoding.UTF8.GetBytes(text));

    private void Write(string file, byte[] bytes)
    {
        var path = Path.Combine(_folder, "content", "assets", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }

    private ContentReport Build() => ContentBuild.Run(new ContentOptions
    {
        Sources = Path.Combine(_folder, "content"),
        Output = Path.Combine(_folder, "out"),
        Steps = [new AssetStep()],
    });
}

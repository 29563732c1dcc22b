/*
 * Writes real pack files into a temporary folder and reads them back, either directly with
 * PackFile or through the static ContentPack of a started host. Write is the common first step: it
 * adds the given texts with a PackWriter, saves and returns the file's path. xUnit makes a new
 * instance of the class for each test, so tests share neither folder nor packs.
 */
using System;
using System.IO;
using System.Linq;
using System.Text;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Content;

public sealed class ContentPackTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    [Fact]
    public void ContentPackFindsAssetsByPathAndTypeInTheLatestPack()
    {
        // One path occurs twice with different types, and Catfish begins with Cat, so a lookup
        // that ignored the type or matched by prefix would give a wrong text.
        var first = Write("first", ("Words/Cat", "TextAsset", "cat"), ("Words/Cat", "Other", "?"), ("Words/Catfish", "TextAsset", "fish"));
        var second = Write("second", ("words/cat", "TextAsset", "CAT"));
        using var host = TestHost.Start(new EngineOptions { Packs = [first] });

        Assert.Equal("cat", ContentPack.Load<TextAsset>(@"words\CAT")!.Text);
        Assert.Equal("fish", ContentPack.Load<TextAsset>("Words/Catfish")!.Text);
        Assert.Null(ContentPack.Load<TextAsset>("Words"));
        Assert.Null(ContentPack.Load<TextAsset>("Words/Cat.txt"));
        Assert.Null(ContentPack.Load<TextAsset>("../first"));

        // The asset is released before the second pack is mounted, so the last load does not
        // depend on an asset that is still held.
        ContentPack.Release(ContentPack.Load<TextAsset>("Words/Cat")!);
        ContentPack.Mount(second);
        Assert.Equal("CAT", ContentPack.Load<TextAsset>("Words/Cat")!.Text);
    }

    [Fact]
    public void ContentPackStaysUnchangedUntilItsNewVersionIsSaved()
    {
        var file = Write("pack", ("A", "TextAsset", "old"));
        using (var writer = new PackWriter(file))
            writer.Add("A", nameof(TextAsset), "new"u8);

        // The writer was disposed without Save, so the old text must still be there. The folder
        // check after this shows that no half-written file stays beside the pack.
        using (var pack = new PackFile(file))
            Assert.Equal("old", Encoding.UTF8.GetString(pack.Read(pack.Entries.Single())));
        Assert.Equal([file], Directory.GetFiles(_folder.Path));
    }

    [Fact]
    public void PackWriterRefusesASecondAssetOfTheSamePathAndType()
    {
        using var writer = new PackWriter(Path.Combine(_folder.Path, "pack"));
        writer.Add("A", nameof(TextAsset), "first"u8);
        Assert.Throws<ArgumentException>(() => writer.Add("a", nameof(TextAsset), "second"u8));
    }

    [Fact]
    public void ContentPackWithDamagedHeaderOrIndexIsRefused()
    {
        // Both texts are empty, so that the bytes damaged below belong to the header or the index
        // and not to the content of an asset.
        var file = Write("pack", ("A", "TextAsset", ""), ("B", "TextAsset", ""));
        var whole = File.ReadAllBytes(file);
        AssertRefused("a text file that is longer than a header"u8.ToArray());
        for (var i = 0; i < whole.Length; i++)
        {
            AssertRefused(whole[..i]);
            // Flips one bit and keeps the length: a byte 0x41 becomes 0x01, for example.
            AssertRefused([.. whole[..i], (byte)(whole[i] ^ 0x40), .. whole[(i + 1)..]]);
        }

        void AssertRefused(byte[] damaged)
        {
            File.WriteAllBytes(file, damaged);
            Assert.EndsWith("is no content pack.", Assert.Throws<InvalidDataException>(() => new PackFile(file)).Message);
        }
    }

    public void Dispose() => _folder.Dispose();

    private string Write(string name, params (string Path, string Type, string Text)[] assets)
    {
        var file = Path.Combine(_folder.Path, name);
        using var writer = new PackWriter(file);
        foreach (var (path, type, text) in assets)
            writer.Add(path, type, Encoding.UTF8.GetBytes(text));
        writer.Save();
        return file;
    }
}

using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Content;

namespace Tests.ContentBuilder;

/// <summary>A temporary folder with the sources of a small content pack, which tests write, build and load.</summary>
internal sealed class ContentFolder : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    public string Sources => Path.Combine(_folder.Path, "content");

    public string Output => Path.Combine(_folder.Path, "out");

    public void Dispose() => _folder.Dispose();

    /// <param name="file">The file's path below the folder "content".</param>
    public void Write(string file, string text) => Write(file, Encoding.UTF8.GetBytes(text));

    public void Write(string file, byte[] bytes)
    {
        var path = Path.Combine(Sources, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }

    public ContentReport Build(params IReadOnlyList<IContentStep> steps) =>
        ContentBuild.Run(new ContentOptions { Sources = Sources, Output = Output, Steps = steps });

    /// <summary>Builds the sources, which must have no problems, and makes their assets available.</summary>
    public void BuildAndMount(params IReadOnlyList<IContentStep> steps)
    {
        Assert.Empty(Build(steps).Problems);
        ContentPack.Mount(Path.Combine(Output, "content.pack"));
    }
}

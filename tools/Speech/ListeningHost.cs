using System;
using System.IO;
using Client.EntrySequence;
using GameEngine;
using Tech.General;
using Tech.Speech.Recognizers.Sphinx;
using WrenfoldTools.Content;

namespace WrenfoldTools.Speech;

/// <summary>A program that does nothing but listen. It is ready when its constructor returns.</summary>
public sealed class ListeningHost : IDisposable
{
    /// <summary>The model has a small build of its own, so that nobody has to wait for pictures and sounds.</summary>
    private const string Output = "build/speech";

    private readonly string _folder = Directory.CreateTempSubdirectory("wrenfold-speech-").FullName;
    private readonly EngineHost _host;

    /// <param name="model">A model folder to take instead of the one that belongs to the sources.</param>
    /// <exception cref="ContentException">The model can't be built.</exception>
    public ListeningHost(string? model = null)
    {
        var options = new ContentOptions { Sources = "content", Output = Output, Steps = [new SpeechStep()] };
        foreach (var problem in ContentBuild.Run(options).Problems)
            throw new ContentException(problem.Reason, problem.File, problem.Line);
        var files = Path.GetFullPath(model ?? Path.Combine(options.StreamingFolder, SphinxModelFiles.Folder));
        Directory.CreateSymbolicLink(Path.Combine(_folder, SphinxModelFiles.Folder), files);

        Log.OnAnyMessage += Console.Error.WriteLine;
        var output = Console.Out;
        // What the program says while it loads is no result of a tool.
        Console.SetOut(TextWriter.Null);
        _host = new EngineHost(new EngineOptions { Packs = [options.PackFile], StreamingFolder = _folder });
        SetupApplicationSequence.HookIntoFrames();
        var recognizer = new SphinxRecognizer();
        while (!recognizer.Loading.IsDeleted)
            _host.Step();
        Console.SetOut(output);
    }

    public void Dispose()
    {
        SphinxWrapper.Delete();
        _host.Dispose();
        Log.OnAnyMessage -= Console.Error.WriteLine;
        Directory.Delete(_folder, recursive: true);
    }
}

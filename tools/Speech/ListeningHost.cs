using System;
using System.IO;
using Client.EntrySequence;
using GameEngine;
using Tech.General;
using Tech.Speech.Recognizers.Sphinx;
using WrenfoldTools.Content;

namespace WrenfoldTools.Speech;

/// <summary>A program that does nothing but listen.</summary>
public sealed class ListeningHost : IDisposable
{
    /// <summary>The model has a small build of its own, so that nobody has to wait for pictures and sounds.</summary>
    private const string Output = "build/speech";

    private readonly string _folder = Directory.CreateTempSubdirectory("wrenfold-speech-").FullName;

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
        Engine = new EngineHost(new EngineOptions { Packs = [options.PackFile], StreamingFolder = _folder });
        SetupApplicationSequence.HookIntoFrames();
    }

    public EngineHost Engine { get; }

    /// <summary>Returns when the recogniser is ready.</summary>
    public void Load()
    {
        var output = Console.Out;
        // What the program says meanwhile is no result of a tool.
        Console.SetOut(TextWriter.Null);
        var recognizer = new SphinxRecognizer();
        while (!recognizer.Loading.IsDeleted)
            Engine.Step();
        Console.SetOut(output);
    }

    public void Dispose()
    {
        SphinxWrapper.Delete();
        Engine.Dispose();
        Log.OnAnyMessage -= Console.Error.WriteLine;
        Directory.Delete(_folder, recursive: true);
    }
}

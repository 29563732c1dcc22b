using System;
using System.IO;
using Client.EntrySequence;
using GameEngine;
using Tech.General;
using Tech.Speech.Recognizers.Sphinx;
using WrenfoldTools.Content;

namespace WrenfoldTools.Speech;

/// <summary>Runs the engine with only the program's speech recogniser, for tools.</summary>
public sealed class SpeechRecognitionHost : IDisposable
{
    /// <summary>The folder of a content build that contains only the speech model, so that tools need not wait for all other content.</summary>
    private const string Output = "build/speech";

    /// <exception cref="ContentException">The model can't be built.</exception>
    public SpeechRecognitionHost()
    {
        var options = new ContentOptions { Sources = "content", Output = Output, Steps = [new SpeechStep()] };
        if (ContentBuild.Run(options).Problems is [var problem, ..])
            throw new ContentException(problem.Reason, problem.File, problem.Line);

        Log.OnAnyMessage += Console.Error.WriteLine;
        Engine = new EngineHost(new EngineOptions { Packs = [options.PackFile], StreamingFolder = options.StreamingFolder });
        SetupApplicationSequence.HookIntoFrames();
    }

    public EngineHost Engine { get; }

    /// <summary>Loads the recogniser, and returns when it is ready.</summary>
    /// <exception cref="ContentException">The recogniser can't load its model.</exception>
    public void Load()
    {
        var output = Console.Out;
        // The program's own messages do not belong in the output of a tool.
        Console.SetOut(TextWriter.Null);
        try
        {
            var recognizer = new SphinxRecognizer();
            while (!recognizer.Loading.IsDeleted)
                Engine.Step();
        }
        finally
        {
            Console.SetOut(output);
        }

        if (!SphinxWrapper.IsInitialized)
            throw new ContentException("The speech recogniser can't load its model.");
    }

    public void Dispose()
    {
        SphinxWrapper.Delete();
        Engine.Dispose();
        Log.OnAnyMessage -= Console.Error.WriteLine;
    }
}

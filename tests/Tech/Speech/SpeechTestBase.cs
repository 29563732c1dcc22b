/*
 * Gives each speech test a running engine and a private copy of the speech model. The model is
 * built once, on first use, and its files are then copied to a temporary folder that the engine
 * uses as its streaming folder. Tests may therefore damage ModelFolder before they call Load,
 * which creates a recogniser and steps frames until its loading ends.
 */
using System;
using System.IO;
using GameEngine;
using Tech.Speech.Recognizers.Sphinx;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Speech;

namespace Tests.Speech;

/// <summary>Base of speech tests: runs the engine with the real speech decoder and its model.</summary>
public abstract class SpeechTestBase : FlowTestBase
{
    private static readonly Lazy<ContentOptions> Model = new(static () =>
    {
        var options = new ContentOptions
        {
            Sources = ProjectFolder.PathOf("content"),
            Output = ProjectFolder.PathOf("build/speech"),
            Steps = [new SpeechStep()],
        };
        // Lazy keeps an exception of its factory, so a failed build fails every later test that
        // needs the model, without building again.
        Assert.Empty(ContentBuild.Run(options).Problems);
        return options;
    });

    protected SpeechTestBase()
    {
        var folder = Own(new TemporaryFolder()).Path;
        ModelFolder = Path.Combine(folder, SphinxModelFiles.Folder);
        foreach (var name in SphinxModelFiles.Names)
        {
            var file = Path.Combine(ModelFolder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.Copy(Path.Combine(Model.Value.StreamingFolder, SphinxModelFiles.Folder, name), file);
        }

        Host = TestHost.Start(new EngineOptions { Packs = [Model.Value.PackFile], StreamingFolder = folder });
    }

    protected EngineHost Host { get; }

    /// <summary>The folder with this test's own copy of the model.</summary>
    protected string ModelFolder { get; }

    public override void Dispose()
    {
        // The decoder is static and would otherwise be shared with the next test, which must read
        // its own model.
        SphinxWrapper.Delete();
        Host.Dispose();
        base.Dispose();
    }

    protected static AudioClip Say(string text) => MicrophoneSpeech.Say(text);

    protected SphinxRecognizer Load()
    {
        var recognizer = new SphinxRecognizer();
        // The limit of 100 frames turns a hanging load into a failed assertion.
        for (var frame = 0; frame < 100 && !recognizer.Loading.IsDeleted; frame++)
            StepFrame();
        Assert.True(recognizer.Loading.IsDeleted);
        return recognizer;
    }

    protected void StepFrame()
    {
        Host.Step();
        Step();
    }
}

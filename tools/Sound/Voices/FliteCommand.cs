/*
 * Holds both ends of a pipe between the build and its speaking processes. Speak, in the build,
 * borrows a process from the pool, sends one line of JSON and reads back a length and that many
 * bytes of sound. Run, in the started process, answers such lines until its input closes. A change
 * to the format must be made in both methods.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Text.Json;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Speaks texts with <see cref="FliteEngine"/> in several other processes, each of which speaks one text after another.</summary>
public sealed class FliteCommand : ToolCommand
{
    private const string CommandName = "flite";

    private static readonly ProgramPool Processes = new(Start, Environment.ProcessorCount);

    public override string Name => CommandName;

    public override string Summary => "speaks for the content build, which sends it texts and receives sounds";

    public override int Run(string[] arguments)
    {
        // Standard output carries binary data here, so any other text printed to it would be read
        // as part of a sound.
        using var sounds = new BinaryWriter(Console.OpenStandardOutput());
        while (Console.ReadLine() is { } request)
        {
            var sound = FliteEngine.Speak(JsonSerializer.Deserialize<FliteText>(request)!);
            sounds.Write(sound.Length);
            sounds.Write(sound);
            // Without this, the caller could wait for a buffered sound while this loop waits for
            // the next request.
            sounds.Flush();
        }

        return 0;
    }

    internal static AudioClip Speak(FliteText text) => Processes.Ask(process =>
    {
        process.StandardInput.WriteLine(JsonSerializer.Serialize(text));
        process.StandardInput.Flush();
        // Not disposed, because that would close the pipe, which the process needs for later
        // texts.
        var sounds = new BinaryReader(process.StandardOutput.BaseStream);
        try
        {
            var sound = new byte[sounds.ReadInt32()];
            sounds.BaseStream.ReadExactly(sound);
            return AudioClip.Decode(sound);
        }
        catch (EndOfStreamException)
        {
            throw new ContentException($"flite ended, or was stopped, at \"{text.Text}\"");
        }
    });

    private static Process Start()
    {
        // Tests use the voices, too, so this may not be the program that is running.
        var program = Path.Combine(AppContext.BaseDirectory, typeof(Program).Assembly.GetName().Name!);
        return Process.Start(new ProcessStartInfo(program, [CommandName]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
    }
}

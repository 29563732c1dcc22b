/*
 * Converts a BankContent to one byte array and back. Write puts down the signature, the version,
 * the optional mix settings, the events and the sound headers, and then the encoded samples of the
 * sounds in the same order. The format has no field names, so each Write method and its Read
 * counterpart must handle the same fields with the same widths in the same order. Read finds the
 * samples by adding up the lengths in the headers, and then lets Validate check the indices that
 * events use, because LoadedEvent uses them to index arrays.
 */
using System;
using System.IO;
using System.Linq;
using System.Text;

namespace GameEngine;

/// <summary>Writes and reads sound bank files.</summary>
public static class BankFile
{
    /// <summary>The sample rate of all timelines and of the mix, in frames per second.</summary>
    public const int Frequency = 48000;

    private const uint Signature = 0x4B_4E_42_53;
    /// <summary>
    /// Must change whenever a field is added, removed, reordered or resized, because Read accepts
    /// only an equal version and would otherwise take old bytes for other fields.
    /// </summary>
    private const ushort Version = 1;

    public static byte[] Write(BankContent bank)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(Signature);
        writer.Write(Version);
        // The flag lets a bank without settings come back with a null Mix, so that SoundBank
        // leaves the current mix alone instead of applying defaults.
        writer.Write(bank.Mix != null);
        if (bank.Mix != null)
            WriteMix(writer, bank.Mix);
        writer.WriteList(bank.Events, WriteEvent);
        // All headers come before the first sample, so that the reader can compute where each
        // sound begins without offsets in the file.
        writer.WriteList(bank.Sounds, WriteSoundHeader);
        foreach (var sound in bank.Sounds)
        {
            // Uncompressed samples are played directly from the file, which requires an even position.
            if (stream.Position % 2 != 0)
                writer.Write((byte)0);
            writer.Write(sound.Bytes.Span);
        }

        writer.Flush();
        return stream.ToArray();
    }

    /// <summary>Whether the bytes begin with the signature of a sound bank.</summary>
    public static bool IsBank(ReadOnlySpan<byte> bytes) => bytes.Length >= sizeof(uint) && BitConverter.ToUInt32(bytes) == Signature;

    /// <summary>Reads a bank without copying its samples.</summary>
    /// <exception cref="InvalidDataException">The bank is corrupt or has another version.</exception>
    public static BankContent Read(byte[] bytes)
    {
        // Damage shows up as different exceptions: a read past the end is an IOException, and a
        // slice outside the array is an ArgumentException. They are all turned into
        // InvalidDataException, the only type that SoundBank catches to treat a bank as empty. The
        // InvalidDataExceptions thrown in this block do not match the filter and keep their own
        // messages.
        try
        {
            using var stream = new MemoryStream(bytes);
            using var reader = new BinaryReader(stream, Encoding.UTF8);
            if (reader.ReadUInt32() != Signature)
                throw new InvalidDataException("This is not a sound bank.");
            if (reader.ReadUInt16() != Version)
                throw new InvalidDataException("The sound bank is of another version: build the content again.");
            var mix = reader.ReadBoolean() ? ReadMix(reader) : null;
            var events = reader.ReadList(ReadEvent);
            var headers = reader.ReadList(ReadSoundHeader);
            // BinaryReader does not read ahead here, so this is exactly the end of the last
            // header.
            var at = (int)stream.Position;
            var sounds = new BankSound[headers.Length];
            for (var i = 0; i < headers.Length; i++)
            {
                // Skips the padding byte that Write adds before a sound at an odd position. If the
                // headers end at 101, the first sound starts at 102; with 5 bytes it ends at 107,
                // and the next one starts at 108.
                at += at % 2;
                // The sound refers to a slice of the caller's array, so the array must not be
                // changed afterwards, and it stays in memory as long as any of its sounds does.
                sounds[i] = headers[i].Sound with { Bytes = bytes.AsMemory(at, headers[i].Length) };
                at += headers[i].Length;
            }

            foreach (var bankEvent in events)
                Validate(bankEvent, sounds.Length);
            return new BankContent { Mix = mix, Events = events, Sounds = sounds };
        }
        catch (Exception exception) when (exception is IOException or ArgumentException or FormatException or OverflowException)
        {
            throw new InvalidDataException("The sound bank is corrupt.", exception);
        }
    }

    private static void Validate(BankEvent bankEvent, int sounds)
    {
        var parameters = bankEvent.Parameters.Count;
        // Only the upper limit is checked, because -1 stands for no parameter. With two
        // parameters, -1, 0 and 1 pass, and 2 fails.
        var areParametersValid = bankEvent.GainParameter < parameters && bankEvent.PitchParameter < parameters;
        if (!areParametersValid || !bankEvent.Parts.All(IsPartValid))
            throw new InvalidDataException($"The event {bankEvent.Path} refers to something that does not exist.");

        // An empty part must be refused, because LoadedEvent.PartAt clamps a frame to the range
        // from 0 to Length - 1, and Math.Clamp throws if the maximum is below the minimum.
        bool IsPartValid(BankPart part) => part.Length > 0 && part.Jumps.All(IsJumpValid) && part.Cues.All(IsCueValid);

        // The cast to uint turns a negative index into a huge number, so one comparison checks
        // both limits. A jump may lead back to its own part or an earlier one, which is how a
        // timeline repeats.
        bool IsJumpValid(BankJump jump) =>
            (uint)jump.Part < bankEvent.Parts.Count && jump.Conditions.All(condition => (uint)condition.Parameter < parameters);

        // A layer parameter or a sound may be -1, for none or silence, but a pick parameter must
        // exist. Values are matched to pick parameters by position, so a cue with two pick
        // parameters needs exactly two values in each choice.
        bool IsCueValid(BankCue cue) =>
            cue.LayerParameter < parameters
            && cue.PickParameters.All(index => (uint)index < parameters)
            && cue.Choices.All(choice => choice.Sound < sounds && choice.Values.Length == cue.PickParameters.Count);
    }

    private static void WriteMix(BinaryWriter writer, BankMix mix)
    {
        writer.Write(mix.DuckDecibels);
        writer.Write(mix.EffectsDuckDecibels);
        writer.Write(mix.DuckSeconds);
        writer.Write(mix.EffectsReturnSeconds);
        writer.Write(mix.MusicReturnSeconds);
        writer.Write(mix.ReverbSeconds);
        writer.Write(mix.ReverbDecibels);
    }

    /// <summary>
    /// Initializers run in the order in which they are written, so the order of these lines is part
    /// of the format. All seven values are floats: swapping two would cause no error, only wrong
    /// settings.
    /// </summary>
    private static BankMix ReadMix(BinaryReader reader) => new()
    {
        DuckDecibels = reader.ReadSingle(),
        EffectsDuckDecibels = reader.ReadSingle(),
        DuckSeconds = reader.ReadSingle(),
        EffectsReturnSeconds = reader.ReadSingle(),
        MusicReturnSeconds = reader.ReadSingle(),
        ReverbSeconds = reader.ReadSingle(),
        ReverbDecibels = reader.ReadSingle(),
    };

    private static void WriteEvent(BinaryWriter writer, BankEvent bankEvent)
    {
        // The 16 bytes have no length in front of them; ReadEvent relies on the fixed size.
        writer.Write(bankEvent.Id.ToByteArray());
        writer.Write(bankEvent.Path);
        // Enums are stored as numbers in one byte, so renumbering their members changes the
        // meaning of existing banks.
        writer.Write((byte)bankEvent.Bus);
        writer.Write((byte)bankEvent.BusEffects);
        writer.Write(bankEvent.Is3D);
        writer.Write(bankEvent.MinimumDistance);
        writer.Write(bankEvent.MaximumDistance);
        writer.Write(bankEvent.Fade);
        writer.Write(bankEvent.RestFrom);
        writer.Write(bankEvent.RestTo);
        writer.Write(bankEvent.HasSlot);
        writer.Write(bankEvent.Varies);
        // Indices are stored as signed 16-bit numbers, so that -1 survives the round trip; the
        // highest possible index is 32767.
        writer.Write((short)bankEvent.GainParameter);
        writer.Write((short)bankEvent.PitchParameter);
        writer.WriteList(bankEvent.Parameters, WriteParameter);
        writer.WriteList(bankEvent.Parts, WritePart);
    }

    private static BankEvent ReadEvent(BinaryReader reader) => new()
    {
        Id = new Guid(reader.ReadBytes(16)),
        Path = reader.ReadString(),
        Bus = (BusKind)reader.ReadByte(),
        BusEffects = (BusEffects)reader.ReadByte(),
        Is3D = reader.ReadBoolean(),
        MinimumDistance = reader.ReadSingle(),
        MaximumDistance = reader.ReadSingle(),
        Fade = reader.ReadSingle(),
        RestFrom = reader.ReadSingle(),
        RestTo = reader.ReadSingle(),
        HasSlot = reader.ReadBoolean(),
        Varies = reader.ReadBoolean(),
        GainParameter = reader.ReadInt16(),
        PitchParameter = reader.ReadInt16(),
        Parameters = reader.ReadList(ReadParameter),
        Parts = reader.ReadList(ReadPart),
    };

    private static void WriteParameter(BinaryWriter writer, SoundParameter parameter)
    {
        writer.Write(parameter.Name);
        writer.Write(parameter.Minimum);
        writer.Write(parameter.Maximum);
        writer.Write(parameter.Default);
        writer.Write((byte)parameter.Type);
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so they read the fields in the order of
    /// WriteParameter.
    /// </summary>
    private static SoundParameter ReadParameter(BinaryReader reader) =>
        new(reader.ReadString(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), (SoundParameterType)reader.ReadByte());

    private static void WritePart(BinaryWriter writer, BankPart part)
    {
        writer.Write(part.Length);
        writer.Write(part.FitsSounds);
        writer.WriteList(part.Markers, static (to, marker) =>
        {
            to.Write(marker.At);
            to.Write(marker.Name);
        });
        writer.WriteList(part.Cues, WriteCue);
        // The order of the jumps must be kept, because LoadedEvent.NextPart takes the first one
        // whose conditions are met.
        writer.WriteList(part.Jumps, static (to, jump) =>
        {
            to.Write((short)jump.Part);
            to.WriteList(jump.Conditions, static (inner, condition) =>
            {
                inner.Write((short)condition.Parameter);
                inner.Write(condition.Value);
                inner.Write(condition.Not);
            });
        });
    }

    private static BankPart ReadPart(BinaryReader reader) => new()
    {
        Length = reader.ReadInt32(),
        FitsSounds = reader.ReadBoolean(),
        Markers = reader.ReadList(static from => new BankMarker(from.ReadInt32(), from.ReadString())),
        Cues = reader.ReadList(ReadCue),
        Jumps = reader.ReadList(static from => new BankJump(
            from.ReadInt16(),
            from.ReadList(static inner => new BankCondition(inner.ReadInt16(), inner.ReadSingle(), inner.ReadBoolean())))),
    };

    private static void WriteCue(BinaryWriter writer, BankCue cue)
    {
        writer.Write(cue.At);
        writer.Write(cue.Gain);
        writer.Write(cue.Loops);
        writer.Write((short)cue.LayerParameter);
        writer.WriteList(cue.PickParameters, static (to, index) => to.Write((short)index));
        writer.WriteList(cue.Choices, static (to, choice) =>
        {
            to.Write(choice.Sound);
            to.WriteList(choice.Values, static (inner, value) => inner.Write(value));
        });
    }

    private static BankCue ReadCue(BinaryReader reader) => new()
    {
        At = reader.ReadInt32(),
        Gain = reader.ReadSingle(),
        Loops = reader.ReadBoolean(),
        LayerParameter = reader.ReadInt16(),
        PickParameters = reader.ReadList(static from => (int)from.ReadInt16()),
        Choices = reader.ReadList(static from => new BankChoice(from.ReadInt32(), from.ReadList(static inner => inner.ReadSingle()))),
    };

    private static void WriteSoundHeader(BinaryWriter writer, BankSound sound)
    {
        writer.Write((byte)sound.Encoding);
        writer.Write((byte)sound.Channels);
        writer.Write(sound.Frequency);
        writer.Write(sound.Frames);
        // The length in bytes cannot be derived from the number of frames, which counts at the
        // rate of the mix and says nothing about the size of compressed samples.
        writer.Write(sound.Bytes.Length);
    }

    /// <summary>
    /// Returns the length beside the sound, whose Bytes stay empty until Read has passed all
    /// headers and knows where the samples begin.
    /// </summary>
    private static (BankSound Sound, int Length) ReadSoundHeader(BinaryReader reader)
    {
        var sound = new BankSound((SoundEncoding)reader.ReadByte(), reader.ReadByte(), reader.ReadInt32(), reader.ReadInt32(), default);
        return (sound, reader.ReadInt32());
    }
}

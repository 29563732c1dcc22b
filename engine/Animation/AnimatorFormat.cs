using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace GameEngine;

/// <summary>Clips and controllers as bytes of the content pack.</summary>
public static class AnimatorFormat
{
    public static byte[] Write(AnimationClip clip) => Write(writer => WriteClip(writer, clip));

    public static AnimationClip ReadClip(string path, byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        return ReadClip(reader);
    }

    public static byte[] Write(AnimatorAsset controller) => Write(writer =>
    {
        var numbers = new Dictionary<AnimationClip, int>();
        foreach (var clip in controller.Clips)
            numbers[clip] = numbers.Count;
        WriteList(writer, controller.Clips, WriteClip);
        WriteList(writer, controller.Parameters, static (writer, parameter) =>
        {
            writer.Write(parameter.Name);
            writer.Write((byte)parameter.Kind);
            writer.Write(parameter.Start);
        });
        WriteList(writer, controller.Layers, (writer, layer) =>
        {
            writer.Write(layer.Name);
            writer.Write(layer.Default.Name);
            WriteList(writer, layer.Ways, WriteWay);
            WriteList(writer, layer.States, (writer, state) => WriteState(writer, state, numbers));
        });
    });

    public static AnimatorAsset ReadController(string path, byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        var clips = ReadList(reader, ReadClip);
        var parameters = ReadList(reader, static reader =>
            new AnimatorParameter(reader.ReadString(), (AnimatorParameterKind)reader.ReadByte(), reader.ReadSingle()));
        var layers = ReadList(reader, reader =>
        {
            var name = reader.ReadString();
            var start = reader.ReadString();
            var ways = ReadList(reader, ReadWay);
            return new AnimatorLayer(name, ReadList(reader, reader => ReadState(reader, clips)), start) { Ways = ways };
        });
        return new AnimatorAsset(PackPath.NameOf(path), layers, parameters);
    }

    private static byte[] Write(Action<BinaryWriter> write)
    {
        var stream = new MemoryStream();
        using (var writer = new BinaryWriter(stream, Encoding.UTF8))
            write(writer);
        return stream.ToArray();
    }

    private static void WriteClip(BinaryWriter writer, AnimationClip clip)
    {
        writer.Write(clip.Name);
        writer.Write(clip.Length);
        writer.Write(clip.Loops);
        WriteList(writer, clip.Events, static (writer, passed) =>
        {
            writer.Write(passed.Time);
            writer.Write(passed.Text);
            writer.Write(passed.Method);
        });
        WriteList(writer, clip.Values, static (writer, values) =>
        {
            WriteList(writer, values.Targets, static (writer, target) =>
            {
                writer.Write(target.Path);
                writer.Write(target.Property);
            });
            WriteNumbers(writer, values.Times);
            WriteNumbers(writer, values.Values);
            WriteNumbers(writer, values.Slopes);
        });
    }

    private static AnimationClip ReadClip(BinaryReader reader) => new(reader.ReadString(), reader.ReadSingle(), reader.ReadBoolean())
    {
        Events = ReadList(reader, static reader => new ClipEvent(reader.ReadSingle(), reader.ReadString(), reader.ReadString())),
        // The same few paths stand in hundreds of clips.
        Values = ReadList(reader, static reader => new KeyedValues(
            ReadList(reader, static reader => new AnimatedValue(string.Intern(reader.ReadString()), string.Intern(reader.ReadString()))),
            ReadNumbers<float>(reader),
            ReadNumbers<Vector4>(reader),
            ReadNumbers<Vector4>(reader))),
    };

    private static void WriteState(BinaryWriter writer, AnimatorState state, Dictionary<AnimationClip, int> clips)
    {
        writer.Write(state.Name);
        writer.Write(state.Next ?? "");
        WriteList(writer, state.Ways, WriteWay);
        writer.Write(state.Motion != null);
        if (state.Motion != null)
            WriteMotion(writer, state.Motion, clips);
    }

    private static AnimatorState ReadState(BinaryReader reader, AnimationClip[] clips)
    {
        var name = reader.ReadString();
        var next = reader.ReadString();
        var ways = ReadList(reader, ReadWay);
        var motion = reader.ReadBoolean() ? ReadMotion(reader, clips) : null;
        return new AnimatorState(name, motion) { Next = next.Length > 0 ? next : null, Ways = ways };
    }

    private static void WriteMotion(BinaryWriter writer, Motion motion, Dictionary<AnimationClip, int> clips)
    {
        writer.Write(motion.Clip != null ? clips[motion.Clip] : -1);
        if (motion.Clip != null)
            return;
        writer.Write(motion.Parameter!);
        WriteList(writer, motion.Points, (writer, point) =>
        {
            writer.Write(point.At);
            WriteMotion(writer, point.Motion, clips);
        });
    }

    private static Motion ReadMotion(BinaryReader reader, AnimationClip[] clips)
    {
        var clip = reader.ReadInt32();
        return clip >= 0
            ? new Motion(clips[clip])
            : new Motion(reader.ReadString(), ReadList(reader, reader => new MotionPoint(reader.ReadSingle(), ReadMotion(reader, clips))));
    }

    private static void WriteWay(BinaryWriter writer, AnimatorWay way)
    {
        writer.Write(way.To);
        writer.Write(way.Seconds);
        WriteList(writer, way.When, static (writer, condition) =>
        {
            writer.Write(condition.Parameter);
            writer.Write((byte)condition.Comparison);
            writer.Write(condition.Value);
        });
    }

    private static AnimatorWay ReadWay(BinaryReader reader)
    {
        var to = reader.ReadString();
        var seconds = reader.ReadSingle();
        return new AnimatorWay(to, ReadList(reader, static reader =>
            new AnimatorCondition(reader.ReadString(), (Comparison)reader.ReadByte(), reader.ReadSingle())), seconds);
    }

    private static void WriteList<T>(BinaryWriter writer, IReadOnlyList<T> list, Action<BinaryWriter, T> write)
    {
        writer.Write7BitEncodedInt(list.Count);
        foreach (var item in list)
            write(writer, item);
    }

    private static T[] ReadList<T>(BinaryReader reader, Func<BinaryReader, T> read)
    {
        var count = reader.Read7BitEncodedInt();
        if (count == 0)
            return [];
        var list = new T[count];
        for (var i = 0; i < count; i++)
            list[i] = read(reader);
        return list;
    }

    private static void WriteNumbers<T>(BinaryWriter writer, ReadOnlySpan<T> numbers) where T : unmanaged
    {
        writer.Write7BitEncodedInt(numbers.Length);
        writer.Write(MemoryMarshal.AsBytes(numbers));
    }

    private static T[] ReadNumbers<T>(BinaryReader reader) where T : unmanaged
    {
        var numbers = new T[reader.Read7BitEncodedInt()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(numbers.AsSpan()));
        return numbers;
    }
}

/*
 * Turns animation clips and animator controllers into bytes and back, and the module's start-up
 * registers the two readers with the content pack. Each reading method mirrors a writing method
 * field by field. The data holds no field names or tags, so a change to the order or type of a
 * field must be made on both sides, and bytes written before it no longer load correctly. A
 * controller embeds its clips in full, and its states then refer to them by index. Blend trees are
 * stored recursively.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using System.Text;

namespace GameEngine;

/// <summary>The binary pack format of animation clips and controllers.</summary>
public static class AnimatorFormat
{
    public static byte[] Write(AnimationClip clip) => Write(writer => WriteClip(writer, clip));

    /// <param name="path">Not used, because the bytes contain the clip's name; <see cref="ContentPack.Register{T}"/> passes it to all readers.</param>
    /// <param name="bytes">The clip as <see cref="Write(AnimationClip)"/> returns it.</param>
    public static AnimationClip ReadClip(string path, byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        return ReadClip(reader);
    }

    public static byte[] Write(AnimatorAsset controller) => Write(writer =>
    {
        // Maps each clip to its position in the controller's clip list, which states store instead
        // of the clip. The count is read before the entry is added, so the first clip gets 0. This
        // matches the list only because it contains no clip twice.
        var clipIndices = new Dictionary<AnimationClip, int>();
        foreach (var clip in controller.Clips)
            clipIndices[clip] = clipIndices.Count;
        // The clips come before the layers because the reader needs the finished array to resolve
        // the indices in the states.
        writer.WriteList(controller.Clips, WriteClip);
        writer.WriteList(controller.Parameters, static (writer, parameter) =>
        {
            writer.Write(parameter.Name);
            // The number of the enum member is stored, so reordering the members changes the
            // meaning of existing bytes. The same goes for the comparison of a condition.
            writer.Write((byte)parameter.Kind);
        });
        writer.WriteList(controller.Layers, (writer, layer) =>
        {
            writer.Write(layer.Name);
            writer.Write(layer.Default.Name);
            writer.WriteList(layer.Transitions, WriteTransition);
            writer.WriteList(layer.States, (writer, state) => WriteState(writer, state, clipIndices));
        });
    });

    public static AnimatorAsset ReadController(string path, byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        var clips = reader.ReadList(ReadClip);
        var parameters = reader.ReadList(static reader =>
            new AnimatorParameter(reader.ReadString(), (AnimatorParameterKind)reader.ReadByte()));
        var layers = reader.ReadList(reader =>
        {
            var name = reader.ReadString();
            var start = reader.ReadString();
            var transitions = reader.ReadList(ReadTransition);
            // The transitions are read into a local first because they precede the states in the
            // data, while an object initializer would run only after the constructor's arguments
            // had read the states.
            return new AnimatorLayer(name, reader.ReadList(reader => ReadState(reader, clips)), start) { Transitions = transitions };
        });
        // Unlike a clip, a controller does not store its name, so the name comes from the path.
        return new AnimatorAsset(PackPath.NameOf(path), layers, parameters);
    }

    private static byte[] Write(Action<BinaryWriter> write)
    {
        var stream = new MemoryStream();
        // Disposing the writer flushes it before the bytes are taken. This also closes the stream,
        // but a closed MemoryStream still allows ToArray.
        using (var writer = new BinaryWriter(stream, Encoding.UTF8))
            write(writer);
        return stream.ToArray();
    }

    private static void WriteClip(BinaryWriter writer, AnimationClip clip)
    {
        writer.Write(clip.Name);
        writer.Write(clip.Length);
        writer.Write(clip.Loops);
        writer.WriteList(clip.Events, static (writer, clipEvent) =>
        {
            writer.Write(clipEvent.Time);
            writer.Write(clipEvent.Text);
            writer.Write(clipEvent.Method);
        });
        writer.WriteList(clip.Values, static (writer, values) =>
        {
            writer.WriteList(values.Targets, static (writer, target) =>
            {
                writer.Write(target.Path);
                writer.Write(target.Property);
            });
            writer.WriteNumbers(values.Times);
            // Sprite ids are valid for one run of the program only.
            if (values.IsSprite)
                writer.WriteList(values.CopyValues(), static (writer, number) => writer.Write(SpriteIds.PathOf((int)number.X)));
            else if (values.IsRotation)
                new PackedVectors(values.CopyValues()).Write(writer);
            else
                writer.WriteNumbers<Vector4>(values.CopyValues());
            // Slopes are packed in the same way for all kinds of values, so the reader needs no
            // case distinction for them.
            new PackedVectors(values.CopySlopes()).Write(writer);
        });
    }

    /// <summary>
    /// Reading relies on the evaluation order of C#: constructor arguments from left to right, then
    /// the initializers as written. Swapping Events and Values here would misread the data.
    /// </summary>
    private static AnimationClip ReadClip(BinaryReader reader) => new(reader.ReadString(), reader.ReadSingle(), reader.ReadBoolean())
    {
        Events = reader.ReadList(static reader => new ClipEvent(reader.ReadSingle(), reader.ReadString(), reader.ReadString())),
        Values = reader.ReadList(static reader =>
        {
            // The same few paths and properties occur in hundreds of clips.
            var targets = reader.ReadList(static reader => new AnimatedValue(string.Intern(reader.ReadString()), string.Intern(reader.ReadString())));
            var times = reader.ReadNumbers<float>();
            // The targets must already be known here, as they alone tell how the values are
            // encoded.
            var values = ReadValues(reader, targets);
            return new KeyedValues(targets, times, values, PackedVectors.Read(reader).ToArray());
        }),
    };

    private static Vector4[] ReadValues(BinaryReader reader, AnimatedValue[] targets)
    {
        // The first target decides for all, so this choice must agree with the branch that the
        // writer took. Paths become the ids of the current run, held in X. Without targets, the
        // values are read as plain vectors.
        if (targets.Length > 0 && targets[0].IsSprite)
            return reader.ReadList(static reader => new Vector4(SpriteIds.IdOf(reader.ReadString()), 0, 0, 0));
        return targets.Length > 0 && targets[0].IsRotation ? PackedVectors.Read(reader).ToArray() : reader.ReadNumbers<Vector4>();
    }

    private static void WriteState(BinaryWriter writer, AnimatorState state, Dictionary<AnimationClip, int> clips)
    {
        writer.Write(state.Name);
        // A missing next state is stored as an empty string, which the reader turns back into
        // null.
        writer.Write(state.Next ?? "");
        writer.WriteList(state.Transitions, WriteTransition);
        writer.Write(state.Motion != null);
        if (state.Motion != null)
            WriteMotion(writer, state.Motion, clips);
    }

    private static AnimatorState ReadState(BinaryReader reader, AnimationClip[] clips)
    {
        var name = reader.ReadString();
        var next = reader.ReadString();
        var transitions = reader.ReadList(ReadTransition);
        var motion = reader.ReadBoolean() ? ReadMotion(reader, clips) : null;
        return new AnimatorState(name, motion) { Next = next.Length > 0 ? next : null, Transitions = transitions };
    }

    private static void WriteMotion(BinaryWriter writer, AnimatorMotion motion, Dictionary<AnimationClip, int> clips)
    {
        // An index of 0 or more is a clip, and -1 announces a blend tree. With the clips idle,
        // walk and run, a tree of walk and run is stored as -1, the parameter, and then each
        // threshold followed by 1 or 2, the index of its clip.
        writer.Write(motion.Clip != null ? clips[motion.Clip] : -1);
        if (motion.Clip != null)
            return;
        // A motion is constructed with either a clip or a parameter, so the parameter is set here.
        writer.Write(motion.Parameter!);
        writer.WriteList(motion.Points, (writer, point) =>
        {
            writer.Write(point.Threshold);
            WriteMotion(writer, point.Motion, clips);
        });
    }

    private static AnimatorMotion ReadMotion(BinaryReader reader, AnimationClip[] clips)
    {
        var clip = reader.ReadInt32();
        return clip >= 0
            ? new AnimatorMotion(clips[clip])
            : new AnimatorMotion(reader.ReadString(), reader.ReadList(reader => new MotionPoint(reader.ReadSingle(), ReadMotion(reader, clips))));
    }

    private static void WriteTransition(BinaryWriter writer, AnimatorTransition transition)
    {
        writer.Write(transition.To);
        writer.Write(transition.Seconds);
        writer.WriteList(transition.Conditions, static (writer, condition) =>
        {
            writer.Write(condition.Parameter);
            writer.Write((byte)condition.Comparison);
            writer.Write(condition.Value);
        });
    }

    private static AnimatorTransition ReadTransition(BinaryReader reader)
    {
        var to = reader.ReadString();
        // The duration is stored before the conditions but passed after them, so it has to be read
        // into a local first.
        var seconds = reader.ReadSingle();
        return new AnimatorTransition(to, reader.ReadList(static reader =>
            new AnimatorCondition(reader.ReadString(), (Comparison)reader.ReadByte(), reader.ReadSingle())), seconds);
    }
}

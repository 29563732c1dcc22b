using System.Collections.Generic;

namespace GameEngine;

/// <summary>The numbered list of all properties that a set of clips animates, rotations first. It is shared by all their players.</summary>
internal sealed class ClipSet
{
    private readonly Dictionary<AnimationClip, int[][]> _slots = [];

    public ClipSet(IReadOnlyList<AnimationClip> clips)
    {
        var numbers = new Dictionary<AnimatedValue, int>();
        Number(clips, numbers, rotations: true);
        RotationCount = numbers.Count;
        Number(clips, numbers, rotations: false);
        Values = new AnimatedValue[numbers.Count];
        foreach (var (value, slot) in numbers)
            Values[slot] = value;
        foreach (var clip in clips)
            _slots[clip] = SlotsOf(clip, numbers);
    }

    public AnimatedValue[] Values { get; }

    /// <summary>How many of the values are rotations.</summary>
    public int RotationCount { get; }

    /// <summary>Adds a sample of one of this set's clips to a pose.</summary>
    public void Sample(AnimationClip clip, float time, Pose pose, float weight)
    {
        var slots = _slots[clip];
        for (var i = 0; i < slots.Length; i++)
            clip.Values[i].Sample(time, pose, slots[i], weight);
    }

    private static void Number(IReadOnlyList<AnimationClip> clips, Dictionary<AnimatedValue, int> numbers, bool rotations)
    {
        foreach (var clip in clips)
        {
            foreach (var values in clip.Values)
            {
                if (values.IsRotation != rotations)
                    continue;
                foreach (var target in values.Targets)
                    numbers.TryAdd(target, numbers.Count);
            }
        }
    }

    private static int[][] SlotsOf(AnimationClip clip, Dictionary<AnimatedValue, int> numbers)
    {
        var slots = new int[clip.Values.Count][];
        for (var i = 0; i < slots.Length; i++)
        {
            var targets = clip.Values[i].Targets;
            slots[i] = new int[targets.Count];
            for (var j = 0; j < targets.Count; j++)
                slots[i][j] = numbers[targets[j]];
        }

        return slots;
    }
}

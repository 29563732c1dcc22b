using System.Collections.Generic;

namespace GameEngine;

/// <summary>The list of all properties that a set of clips animates. A property's index is its slot in each <see cref="Pose"/> of this set.</summary>
internal sealed class ClipSet
{
    private readonly Dictionary<AnimationClip, int[][]> _slots = [];

    public ClipSet(IReadOnlyList<AnimationClip> clips)
    {
        var slotByValue = new Dictionary<AnimatedValue, int>();
        AssignSlots(clips, slotByValue, rotations: true);
        RotationCount = slotByValue.Count;
        AssignSlots(clips, slotByValue, rotations: false);
        Values = new AnimatedValue[slotByValue.Count];
        foreach (var (value, slot) in slotByValue)
            Values[slot] = value;
        foreach (var clip in clips)
            _slots[clip] = SlotsOf(clip, slotByValue);
    }

    /// <summary>The properties, with the rotations first.</summary>
    public AnimatedValue[] Values { get; }

    public int RotationCount { get; }

    /// <summary>Adds the values of one of the set's clips to a pose.</summary>
    public void Sample(AnimationClip clip, float time, Pose pose, float weight)
    {
        var slots = _slots[clip];
        for (var i = 0; i < slots.Length; i++)
            clip.Values[i].Sample(time, pose, slots[i], weight);
    }

    private static void AssignSlots(IReadOnlyList<AnimationClip> clips, Dictionary<AnimatedValue, int> slotByValue, bool rotations)
    {
        foreach (var clip in clips)
        {
            foreach (var values in clip.Values)
            {
                if (values.IsRotation != rotations)
                    continue;
                foreach (var target in values.Targets)
                    slotByValue.TryAdd(target, slotByValue.Count);
            }
        }
    }

    private static int[][] SlotsOf(AnimationClip clip, Dictionary<AnimatedValue, int> slotByValue)
    {
        var slots = new int[clip.Values.Count][];
        for (var i = 0; i < slots.Length; i++)
        {
            var targets = clip.Values[i].Targets;
            slots[i] = new int[targets.Count];
            for (var j = 0; j < targets.Count; j++)
                slots[i][j] = slotByValue[targets[j]];
        }

        return slots;
    }
}

using System.Collections.Generic;

namespace Tech.Flow;

/// <summary>Updates a list of objects in one pass, during which objects may be added and removed. Not used at present.</summary>
public static class RealTime
{
    private static readonly List<IRealTime> RealTimes = [];

    /// <summary>The indices of the objects that were removed during the current object's update.</summary>
    private static readonly List<int> RemovedIndices = [];

    public static void Add(IRealTime rt) => RealTimes.Add(rt);

    public static void Remove(IRealTime rt)
    {
        var index = RealTimes.FindIndex(other => ReferenceEquals(other, rt));
        if (index < 0)
            return;
        RealTimes.RemoveAt(index);
        RemovedIndices.Add(index);
    }

    public static void UpdateAll(float dt)
    {
        RemovedIndices.Clear();
        for (var i = 0; i < RealTimes.Count; i++)
        {
            RealTimes[i].Update(dt);
            foreach (var removed in RemovedIndices)
            {
                if (removed <= i)
                    i--;
            }

            RemovedIndices.Clear();
        }
    }

    public static void Clear() => RealTimes.Clear();
}

using System.Collections.Generic;

namespace Client.Learning;

/// <summary>Finds repeated recordings. A later one counts as a repeat if it has the same voice, and all words and clips of the earlier one.</summary>
public sealed class VoStructureEqualityComparer : IEqualityComparer<VoiceOverAssets>
{
    public bool Equals(VoiceOverAssets? x, VoiceOverAssets? y)
    {
        if (ReferenceEquals(x, y))
            return true;
        if (x == null || y == null)
            return false;
        return x.VoiceOverType == y.VoiceOverType
            && x.InputWordIds.TrueForAll(y.InputWordIds.Contains)
            && x.AudioClips.TrueForAll(y.AudioClips.Contains);
    }

    public int GetHashCode(VoiceOverAssets obj) => obj.VoiceOverType?.GetHashCode() ?? 0;
}

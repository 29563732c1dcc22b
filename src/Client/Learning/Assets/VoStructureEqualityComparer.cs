using System.Collections.Generic;

namespace Client.Learning;

/// <summary>Detects redundant recordings: two of the same voice are equal if the second contains all of the first one's words and clips.</summary>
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

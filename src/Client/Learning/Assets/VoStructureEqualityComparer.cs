using System.Collections.Generic;

namespace Client.Learning;

/// <summary>Finds recordings that say nothing new: the first one's words and clips are all in the second one too.</summary>
public sealed class VoStructureEqualityComparer : IEqualityComparer<VoiceOverAssets>
{
    public bool Equals(VoiceOverAssets? x, VoiceOverAssets? y) =>
        ReferenceEquals(x, y)
        || (x != null && y != null && x.VoiceOverType == y.VoiceOverType
            && x.InputWordIds.TrueForAll(y.InputWordIds.Contains) && x.AudioClips.TrueForAll(y.AudioClips.Contains));

    public int GetHashCode(VoiceOverAssets obj) => obj.VoiceOverType?.GetHashCode() ?? 0;
}

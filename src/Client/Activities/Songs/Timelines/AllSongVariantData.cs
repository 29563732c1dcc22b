using System.Collections.Generic;

namespace Client.Activities.Songs.Timelines;

/// <summary>The parsed contents of the songs sheet and the audio parameter sheet.</summary>
public sealed class AllSongVariantData(List<SongVariantData> allSongVariants, List<FMODParameterInfo> fmodParameterInfo)
{
    public List<SongVariantData> AllSongVariants { get; } = allSongVariants;

    public List<FMODParameterInfo> FMODParameterInfo { get; } = fmodParameterInfo;
}

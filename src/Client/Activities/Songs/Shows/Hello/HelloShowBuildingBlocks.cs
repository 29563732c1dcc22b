using System.Collections.Generic;
using System.Linq;
using Client.Areas.Generated;
using Client.Stories;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>A row of four single toy houses on the stage of the music room. Not used at present: the Hello show has <see cref="Buildings"/>.</summary>
public sealed class HelloShowBuildingBlocks : ActivityBeat
{
    private const int BlockCount = 4;
    private const float PopUpDelaySeconds = 2;

    private int _introducedIndex = -1;

    public HelloShowBuildingBlocks(ActivityMainLoop activity) : base(activity)
    {
        BuildingBlock.Prepare(activity);
        for (var i = 0; i < BlockCount; i++)
            Blocks.Add(new BuildingBlock(activity));
    }

    public List<BuildingBlock> Blocks { get; } = [];

    public void Instantate()
    {
        foreach (var (block, place) in Blocks.Zip(MusicRoomAreaData.SongActivity.HelloSong_Buildings.Objects!))
            block.Instantiate(place);
    }

    /// <summary>Adds an offset to a block index, wrapping around after the last block.</summary>
    public int NextBuildingIndex(int baseIndex, int next) => (baseIndex + next) % Blocks.Count;

    /// <summary>Ends all pop-ups, and puts a classmate into one of the blocks.</summary>
    public void StopShowingKidsInWondowsAndIntroduce(ActorNames name, int index)
    {
        Blocks.ForEach(static block => block.StopShowingRandomKidsInWindow());
        Blocks[index].ChangeKidTo(name);
        _introducedIndex = index;
    }

    /// <summary>Sends the introduced classmate back in, and starts the pop-ups again two seconds later.</summary>
    public void StartShowingRandomKidsInWidows()
    {
        Blocks.ElementAtOrDefault(_introducedIndex)?.HideKidBackInBuilding();
        foreach (var block in Blocks)
            block.NewScheduleOncef(PopUpDelaySeconds, block.StartShowingRandomKidsInWidow);
    }
}

namespace Tests.Support;

/// <summary>Base of tests that play a song and choose its pictures on the selection board.</summary>
public abstract class PlayedSelection : PlayedActivity
{
    /// <summary>The pictures and the play button grow for 0.8 seconds, and the Hello show ignores taps for the first 1.1 seconds.</summary>
    private const float BoardAppearsSeconds = 1.5f;

    /// <summary>Waits until a board that has just been shown can be tapped.</summary>
    protected void WaitForBoardToAppear() => Wait(BoardAppearsSeconds);

    /// <summary>Taps pictures on the board.</summary>
    /// <param name="slots">The indices of the pictures.</param>
    protected void Pick(params int[] slots)
    {
        foreach (var slot in slots)
            Tap($"Items/ItemSlot{slot + 1}");
    }
}

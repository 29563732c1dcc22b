namespace GameEngine;

/// <summary>Stands still: whoever made the core moves it.</summary>
internal sealed class HandDrive : SoundDrive
{
    public override void CatchUp()
    {
    }
}

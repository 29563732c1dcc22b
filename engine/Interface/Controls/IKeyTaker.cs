namespace GameEngine;

/// <summary>A control that takes the keys while its object is the selected one.</summary>
internal interface IKeyTaker
{
    void Strike(Key key);
}

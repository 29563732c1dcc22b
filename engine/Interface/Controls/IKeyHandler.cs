namespace GameEngine;

/// <summary>A control that handles key presses while its object is selected.</summary>
internal interface IKeyHandler
{
    void HandleKey(Key key);
}

namespace GameEngine;

/// <summary>Receives events when its object is selected or deselected.</summary>
public interface ISelect
{
    void OnSelect(UiEvent selection);

    void OnDeselect(UiEvent selection);
}

namespace GameEngine;

/// <summary>Hears that its object has become the selected one, or no longer is.</summary>
public interface ISelect
{
    void OnSelect(UiEvent selection);

    void OnDeselect(UiEvent selection);
}

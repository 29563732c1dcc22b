namespace GameEngine;

/// <summary>Sizes its own rectangle during layout.</summary>
internal interface IUiFitter
{
    void Fit(int axis);
}

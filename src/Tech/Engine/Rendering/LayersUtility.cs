using System;

namespace Client;

/// <summary>Builds layer masks for cameras and raycasts.</summary>
public static class LayersUtility
{
    public static int ToMask(this Layers layer) => 1 << (int)layer;

    /// <summary>A mask of all layers that have a name. Not used at present.</summary>
    public static int AllLayers()
    {
        var mask = 0;
        foreach (var layer in Enum.GetValues<Layers>())
            mask |= layer.ToMask();
        return mask;
    }
}

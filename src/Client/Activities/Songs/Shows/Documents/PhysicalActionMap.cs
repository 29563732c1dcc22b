/*
 * Decides by the type of a physical which actions may be applied to it. SupportedActionNodeTypesOf
 * holds the table, and IsSupported answers for a single action by searching the list it returns.
 */
using System.Collections.Generic;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>Lists the actions that each type of physical in a song document supports.</summary>
public static class PhysicalActionMap
{
    /// <summary>
    /// The last case covers Generic and Student, and would also take a new type that has no case of
    /// its own. The list is built anew on each call, so a caller may change its copy.
    /// </summary>
    public static List<ActionNodeType> SupportedActionNodeTypesOf(PhysicalNodeType physicalType) => physicalType switch
    {
        PhysicalNodeType.Camera => [ActionNodeType.Instantiate, ActionNodeType.SetShoot],
        PhysicalNodeType.SelectionUI => [ActionNodeType.Instantiate],
        PhysicalNodeType.FMODSetter => [ActionNodeType.Instantiate, ActionNodeType.SetBool, ActionNodeType.SetFloat, ActionNodeType.SetSing],
        PhysicalNodeType.StageController => [ActionNodeType.Instantiate, ActionNodeType.StopBand, ActionNodeType.CloseCurtains],
        _ =>
        [
            ActionNodeType.Load, ActionNodeType.Instantiate, ActionNodeType.SetParent, ActionNodeType.SetPosition, ActionNodeType.SetRotation,
            ActionNodeType.SetScale, ActionNodeType.PlayAnimation, ActionNodeType.PushAnimatorController, ActionNodeType.PopAnimatorController,
            ActionNodeType.Destroy,
        ],
    };

    /// <summary>
    /// For example, Camera with SetShoot gives true, while Camera with SetPosition gives false.
    /// </summary>
    public static bool IsSupported(PhysicalNodeType physicalType, ActionNodeType actionType) => SupportedActionNodeTypesOf(physicalType).Contains(actionType);

    /// <summary>Whether physicals of a type have a scene object of their own.</summary>
    public static bool IsARealPhysicalType(PhysicalNodeType physicalType) =>
        physicalType is PhysicalNodeType.Generic or PhysicalNodeType.Student or PhysicalNodeType.SelectionUI;
}

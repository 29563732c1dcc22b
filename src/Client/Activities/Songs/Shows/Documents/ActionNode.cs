/*
 * Pairs an action type with a JSON object whose members depend on that type. Create reads the pair
 * from a document and ToObject writes it back in the same shape. The static helpers convert
 * between typed values and parameter objects, while GetParamValue and GetParamText look up single
 * members of the stored one. DisplayParam picks the members to show by Type, so Type and Param
 * have to be changed together.
 */
using System;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>The type of an action in a song document, with the parameters that this type takes.</summary>
public sealed class ActionNode(ActionNodeType type, JObject? param)
{
    /// <summary>
    /// Member names of the stored JSON. The reading and writing helpers share them, so changing a
    /// value stops existing documents from loading as before.
    /// </summary>
    public const string ParamKey = "param";
    public const string ParamTypeKey = "type";
    public const string ParamParentKey = "parent";
    public const string ParamBoneKey = "bone";
    public const string ParamXKey = "x";
    public const string ParamYKey = "y";
    public const string ParamZKey = "z";
    public const string ParamStudentACKey = "studentAC";
    public const string ParamAnimationKey = "animation";
    public const string DefaultBoneName = "root";
    public const string ParamKeyKey = "key";
    public const string ParamValueKey = "value";
    public const string ParamSingKey = "sing";

    public ActionNodeType Type { get; set; } = type;

    /// <summary>
    /// Null for an action without parameters, in which case GetParamValue returns null and
    /// GetParamText an empty string.
    /// </summary>
    public JObject? Param { get; set; } = param;

    public static ActionNode Create(JObject map)
    {
        // The member is fetched as required even though its value may be JSON null, which becomes
        // a null Param. The clone gives the node its own copy, so later edits to Param leave the
        // loaded map unchanged.
        var param = map.Required(ParamKey);
        return new ActionNode(map.RequiredName<ActionNodeType>(ParamTypeKey), param.Type == JTokenType.Null ? null : (JObject)param.DeepClone());
    }

    /// <summary>
    /// Components are read as text and parsed with the invariant culture, so "1.5" gives 1.5 on any
    /// machine. A comma counts as a thousands separator: "1,000" gives 1000.
    /// </summary>
    public static Vector3 ObjectToVector3(JObject param) => new(
        DocumentJson.ParseNumber(param.RequiredText(ParamXKey)),
        DocumentJson.ParseNumber(param.RequiredText(ParamYKey)),
        DocumentJson.ParseNumber(param.RequiredText(ParamZKey)));

    /// <summary>
    /// Writes the components as JSON numbers under the same three keys that ObjectToVector3 reads.
    /// </summary>
    public static JObject Vector3ToObject(Vector3 vector) => new() { [ParamXKey] = vector.X, [ParamYKey] = vector.Y, [ParamZKey] = vector.Z };

    /// <summary>
    /// Uses the same two members as CreateSetFloatParam, but stores the value as a JSON boolean
    /// instead of text.
    /// </summary>
    public static JObject CreateSetBoolParam(string key, bool value) => new() { [ParamKeyKey] = key, [ParamValueKey] = value };

    /// <param name="value">A number, or a reference to a variable.</param>
    public static JObject CreateSetFloatParam(string key, string value) => new() { [ParamKeyKey] = key, [ParamValueKey] = value };

    public static Animation ObjectToAnimation(JObject param) => new(param.RequiredText(ParamAnimationKey));

    public static JObject AnimationNameToObject(string name) => new() { [ParamAnimationKey] = name };

    /// <summary>
    /// Unlike ObjectToAnimation, this tolerates a missing member: that, or a value that is not a
    /// string, gives null.
    /// </summary>
    public static string? ObjectToStudentACName(JObject param) => (param[ParamStudentACKey] as JValue)?.Value as string;

    public static JObject StudentACNameToObject(string name) => new() { [ParamStudentACKey] = name };

    /// <summary>
    /// Writes the type by name, which Create reads back ignoring case. A null Param still produces
    /// the member, holding JSON null, so Create finds the key it requires.
    /// </summary>
    public JObject ToObject() => new() { [ParamTypeKey] = Type.ToString(), [ParamKey] = Param?.DeepClone() };

    /// <returns>Null if the action has no such parameter.</returns>
    public object? GetParamValue(string key) => Param?[key] is JValue plain ? plain.Value : Param?[key];

    /// <summary>The text form of a parameter; empty if there is none.</summary>
    public string GetParamText(string key) => JsonMembers.TextOf(GetParamValue(key));

    /// <summary>Whether the action attaches its target to the given physical. Not used at present.</summary>
    public bool ContainsReference(PhysicalNode physical) =>
        Type == ActionNodeType.SetParent && Guid.TryParse(GetParamText(ParamParentKey), out var parent) && parent == physical.Id;

    /// <summary>The parameters in one line of text.</summary>
    public string DisplayParam(SongsDocument document) => Type switch
    {
        ActionNodeType.SetParent => $"parent={GetParent(document)?.Name}, bone={GetParamText(ParamBoneKey)}",
        ActionNodeType.SetPosition or ActionNodeType.SetRotation or ActionNodeType.SetScale => Display(ObjectToVector3(Param!)),
        ActionNodeType.PushAnimatorController => $"studentAC={GetParamText(ParamStudentACKey)}",
        ActionNodeType.PlayAnimation => $"animation={GetParamText(ParamAnimationKey)}",
        ActionNodeType.SetShoot => $"shoot={GetParamText(ParamAnimationKey)}, revert={GetParamText(ParamValueKey)}",
        ActionNodeType.SetBool => $"key={GetParamText(ParamKeyKey)}, value={bool.Parse(GetParamText(ParamValueKey))}",
        ActionNodeType.SetFloat => $"key={GetParamText(ParamKeyKey)}, value={GetParamText(ParamValueKey)}",
        ActionNodeType.SetSing => $"sing={GetParamText(ParamSingKey)}",
        ActionNodeType.StopBand => "Stop the band",
        ActionNodeType.CloseCurtains => "Close the curtains",
        _ => "",
    };

    /// <summary>The physical that a <see cref="ActionNodeType.SetParent"/> action attaches to.</summary>
    internal PhysicalNode? GetParent(SongsDocument document) => document.Physicals.GetNode(Guid.Parse(GetParamText(ParamParentKey)));

    /// <summary>
    /// Invariant formatting keeps the decimal point apart from the commas between components: (1.5,
    /// 0, -2) gives x=1.5, y=0, z=-2.
    /// </summary>
    private static string Display(Vector3 vector) => FormattableString.Invariant($"x={vector.X}, y={vector.Y}, z={vector.Z}");
}

/*
 * Hands the main kid what belongs to each answer, by cloning masters and attaching the clones to
 * its body. PrepareProps must run first to fill the static groups, which are keyed by enum member
 * name. CreatePropAndPerform then calls HandOutProps, which picks a method by topic; that method
 * puts up to three clones into the instance's slots, and RemoveProp deletes them again. On side B
 * the container has a negative X scale, so each prop is either left to mirror with the kid or
 * given a scale that counteracts it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Assets.Activities.Songs_.Hello.Physicals;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;
using static Client.Activities.Songs.Shows.Hello.HelloShowConst;

namespace Client.Activities.Songs.Shows.Hello;

// The props of the main kid's answers, which it holds or which appear around it. They are cloned from masters that load with the show.
public sealed partial class MainKid
{
    /// <summary>The only emotion without a prop of its own. The main kid gets a random fruit instead.</summary>
    public const string Hungry = "Hungry";

    /// <summary>
    /// The name sign has no group of its own; this key only finds its rotation and scale for side
    /// B.
    /// </summary>
    private const string NameSign = nameof(NameProps.Name);

    /// <summary>The rotation on side B of each prop that <see cref="PlaceCustom"/> places.</summary>
    private static readonly Dictionary<string, Vector3> EmotionPropFlippedRots = new()
    {
        [nameof(EmotionProps.Angry)] = new Vector3(0, 180, 0),
        [nameof(EmotionProps.Sad)] = new Vector3(0, 180, 0),
        [nameof(EmotionProps.Tired)] = new Vector3(0, 180, 0),
        [nameof(ActionProps.Listen)] = new Vector3(0, 180, 0),
        [nameof(EmotionProps.Happy)] = Vector3.Zero,
        [nameof(EmotionProps.Fine)] = Vector3.Zero,
        [NameSign] = Vector3.Zero,
    };

    /// <summary>
    /// The masters are static and so outlast a single MainKid instance. Before PrepareProps and
    /// after ReleaseProps the groups are empty, so a lookup gives null instead of throwing.
    /// </summary>
    private static Dictionary<string, Physical> _ageProps = [];
    private static Dictionary<string, Physical> _fruitProps = [];
    private static Dictionary<string, Physical> _emotionProps = [];
    private static Dictionary<string, Physical> _actionProps = [];
    private static Dictionary<string, Physical> _descriptionProps = [];
    private static NameProp? _nameProp;

    /// <summary>
    /// The first slot holds the main prop of the answer, and is the only one that SetFlip rescales
    /// when the kid changes sides. The other two hold companion pieces and stay null for answers
    /// that need none.
    /// </summary>
    private Physical? _currentProp;
    private Physical? _currentProp2;
    private Physical? _currentProp3;

    private Transform Root => Kid.Transform;

    private Transform RightHand => Kid.Layout.PropTransform;

    private Transform LeftHand => Kid.Layout.Prop2Transform;

    /// <summary>The scale that undoes the mirroring of the container, so that a numeral reads correctly on both sides.</summary>
    private Vector3 Unmirrored => IsOnSideB ? Mirrored : Vector3.One;

    /// <summary>Creates the masters of all props, which load with the scope.</summary>
    public static void PrepareProps(Scope scope)
    {
        // Each group must be loaded before an answer draws on it, since a missing master just
        // means that no prop appears.
        _ageProps = CreateGroup<AgeProps>(scope);
        _fruitProps = CreateGroup<FruitProps>(scope);
        _emotionProps = CreateGroup<EmotionProps>(scope);
        _actionProps = CreateGroup<ActionProps>(scope);
        _descriptionProps = CreateGroup<DescriptionProps>(scope);
        _nameProp = new NameProp(scope);
        // The deletion of the name sign's master serves as the signal to let go of all groups, so
        // the static fields don't keep props of an ended show.
        _nameProp.Deleted += static _ => ReleaseProps();
    }

    /// <summary>Deletes the props of the last answer.</summary>
    public static void RemoveProp()
    {
        // Clearing the slots after deletion makes a second call harmless and keeps SetFlip from
        // picking up a deleted prop.
        var main = Instance;
        main._currentProp?.Delete();
        main._currentProp2?.Delete();
        main._currentProp3?.Delete();
        main._currentProp = null;
        main._currentProp2 = null;
        main._currentProp3 = null;
    }

    /// <summary>
    /// The enum member's name becomes the key, so an answer's text must match it exactly, including
    /// case; AddAnswer capitalizes the text before queueing it.
    /// </summary>
    private static Dictionary<string, Physical> CreateGroup<TKey>(Scope scope) where TKey : struct, Enum =>
        Enum.GetValues<TKey>().ToDictionary(static key => key.ToString(), Physical (key) => new PhysicalGeneric(scope, key));

    private static void ReleaseProps()
    {
        // Only the references are dropped here; nothing is deleted.
        _ageProps = [];
        _fruitProps = [];
        _emotionProps = [];
        _actionProps = [];
        _descriptionProps = [];
        _nameProp = null;
    }

    /// <returns>The clone; null if the group has no such prop.</returns>
    private static Physical? Clone(Dictionary<string, Physical> group, string name) => group.GetValueOrDefault(name)?.Clone();

    /// <summary>
    /// Attaches without rotation. If the group has no prop of that name, nothing is attached and
    /// the caller's slot becomes null.
    /// </summary>
    private static Physical? HandOut(Dictionary<string, Physical> group, string name, Transform anchor, Vector3 scale)
    {
        var prop = Clone(group, name);
        prop?.Attach(anchor, Vector3.Zero, scale);
        return prop;
    }

    /// <summary>
    /// Used on side B only, together with EmotionPropFlippedRots. For Listen, the half turn about Y
    /// negates X and Z, and the scale (-1, 1, -1) negates them again, so the two cancel out and the
    /// prop mirrors with the kid. The name sign has the same scale but no turn: its X of -1 times
    /// the container's -1 gives 1, so the letters run the right way.
    /// </summary>
    private static Vector3 ScaleOnSideB(string name) => name switch
    {
        nameof(EmotionProps.Happy) or nameof(EmotionProps.Fine) => Vector3.One,
        NameSign or nameof(ActionProps.Listen) => new Vector3(-1, 1, -1),
        _ => Mirrored,
    };

    /// <summary>
    /// Overwrites the slots without deleting what they hold, so RemoveProp has to come between two
    /// answers. Instructions and activities share one group of masters but differ in anchors and
    /// companions.
    /// </summary>
    private void HandOutProps(string type, string value)
    {
        switch (type)
        {
            case nameof(ParameterType.Age):
                _currentProp = HandOut(_ageProps, value, RightHand, Unmirrored);
                break;
            case nameof(ParameterType.Name):
                HandOutNameSign(value);
                break;
            case nameof(ParameterType.Emotion):
                HandOutForEmotion(value);
                break;
            case nameof(ParameterType.Action):
                HandOutForInstruction(value);
                break;
            case nameof(ParameterType.Action2):
                HandOutForActivity(value);
                break;
            case nameof(ParameterType.Description):
                HandOutForDescription(value);
                break;
        }
    }

    private void HandOutNameSign(string name)
    {
        // The text is set on the clone, not the master, so each answer starts from an unchanged
        // sign.
        var sign = _nameProp!.Clone();
        _currentProp = PlaceCustom(sign, NameSign);
        sign.SetName(name);
    }

    /// <summary>
    /// Hungry has no master among the emotions, so its lookup fails and the second branch picks a
    /// fruit. Any other unknown emotion leaves the slot as it is.
    /// </summary>
    private void HandOutForEmotion(string emotion)
    {
        if (Clone(_emotionProps, emotion) is { } prop)
            _currentProp = PlaceCustom(prop, emotion);
        else if (emotion == Hungry)
            _currentProp = HandOut(_fruitProps, Rand.RandomItem(_fruitProps.Keys), RightHand, Unmirrored);
    }

    private void HandOutForInstruction(string action)
    {
        // A prop with scale one mirrors with the kid on side B, while Unmirrored cancels the
        // container's flip. Listen needs a turn as well, hence PlaceCustom.
        _currentProp = action switch
        {
            nameof(ActionProps.Jump) or nameof(ActionProps.LookAtThis) or nameof(ActionProps.SitDown) => HandOut(_actionProps, action, RightHand, Unmirrored),
            nameof(ActionProps.Listen) => PlaceCustom(Clone(_actionProps, action)!, action),
            nameof(ActionProps.Sing) => HandOut(_actionProps, action, Root, Unmirrored),
            _ => HandOut(_actionProps, action, Root, Vector3.One),
        };
        // These two instructions consist of two pieces, and the second has a master of its own in
        // the same group.
        if (action == nameof(ActionProps.LookAtThis))
            _currentProp2 = HandOut(_actionProps, nameof(ActionProps.LookAtThisProp), LeftHand, Vector3.One);
        else if (action == nameof(ActionProps.Sing))
            _currentProp2 = HandOut(_actionProps, nameof(ActionProps.SingProp), RightHand, Unmirrored);
    }

    private void HandOutForActivity(string action)
    {
        _currentProp = action switch
        {
            nameof(ActionProps.Eating) or nameof(ActionProps.Drinking) or nameof(ActionProps.Flying) or nameof(ActionProps.Jumping) =>
                HandOut(_actionProps, action, RightHand, Unmirrored),
            nameof(ActionProps.Singing) => HandOut(_actionProps, action, Root, Vector3.One),
            nameof(ActionProps.Sleeping) => HandOut(_actionProps, action, Root, Unmirrored),
            _ => Clone(_actionProps, action),
        };
        // Eating fills both hands, whereas Singing pairs a prop at the root with one in the right
        // hand.
        if (action == nameof(ActionProps.Eating))
            _currentProp2 = HandOut(_actionProps, nameof(ActionProps.EatingProp), LeftHand, Unmirrored);
        else if (action == nameof(ActionProps.Singing))
            _currentProp2 = HandOut(_actionProps, nameof(ActionProps.SingingProp), RightHand, Unmirrored);
    }

    private void HandOutForDescription(string description)
    {
        // Concerns the main prop only. For Old on side B it keeps (1, 1, 1), while both hand props
        // below get (-1, 1, 1).
        var mirrorsWithKid = description is nameof(DescriptionProps.Old) or nameof(DescriptionProps.Young);
        _currentProp = HandOut(_descriptionProps, description, Root, mirrorsWithKid ? Vector3.One : Unmirrored);
        switch (description)
        {
            case nameof(DescriptionProps.Tall):
                _currentProp2 = HandOut(_descriptionProps, nameof(DescriptionProps.TallProp1), RightHand, Vector3.One);
                _currentProp3 = HandOut(_descriptionProps, nameof(DescriptionProps.TallProp2), LeftHand, Vector3.One);
                break;
            case nameof(DescriptionProps.Short):
                _currentProp2 = HandOut(_descriptionProps, nameof(DescriptionProps.ShortProp1), RightHand, Unmirrored);
                _currentProp3 = HandOut(_descriptionProps, nameof(DescriptionProps.ShortProp2), LeftHand, Unmirrored);
                break;
            case nameof(DescriptionProps.Old):
                _currentProp2 = HandOut(_descriptionProps, nameof(DescriptionProps.OldProp1), RightHand, Unmirrored);
                _currentProp3 = HandOut(_descriptionProps, nameof(DescriptionProps.OldProp2), LeftHand, Unmirrored);
                break;
            case nameof(DescriptionProps.Young):
                _currentProp2 = HandOut(_descriptionProps, nameof(DescriptionProps.YoungProp), LeftHand, Vector3.One);
                _currentProp3 = HandOut(_descriptionProps, nameof(DescriptionProps.YoungProp2), RightHand, Unmirrored);
                break;
        }
    }

    /// <summary>Places an emotion prop, the name sign or the prop for listening, each of which has its own way of being mirrored.</summary>
    private Physical PlaceCustom(Physical prop, string name)
    {
        // These three hang on the head joint and so follow the head's animation; the rest stay at
        // the kid's root.
        var anchor = name is nameof(EmotionProps.Angry) or nameof(EmotionProps.Sad) or nameof(EmotionProps.Tired) ? Kid.Layout.HeadJoint : Root;
        // Side A has no mirroring to make up for. On side B, a name without an entry in the
        // rotation table throws, so a new emotion prop needs one there.
        if (IsOnSideB)
            prop.Attach(anchor, EmotionPropFlippedRots[name], ScaleOnSideB(name));
        else
            prop.Attach(anchor, Vector3.Zero, Vector3.One);
        return prop;
    }
}

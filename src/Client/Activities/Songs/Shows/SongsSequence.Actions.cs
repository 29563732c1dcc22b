/*
 * Turns the action nodes of a song document into delegates and carries them out on the show's
 * physicals, camera, music, band and curtains. CreateEvent looks up the target and the group and
 * checks that the action suits the target, so a broken reference fails before there is a delegate
 * to call; variables are read later, when the delegate runs Perform. Physicals are kept by node
 * name in _physicals, which Load fills and Destroy empties. Loading and placing may finish later
 * than the action fires, so Place and WhenPlaced put work off until the Loaded and Instantiated
 * events.
 */
using System;
using Client.Activities.Songs.Shows.Documents;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Songs.Shows;

// Performs the actions of the song document.
public sealed partial class SongsSequence
{
    /// <summary>Checks a node against the document and prepares its action.</summary>
    /// <returns>The delegate that the timeline calls when the node's group fires.</returns>
    public Action CreateEvent(SequenceNode node)
    {
        var document = Document!;
        var target = document.Physicals.GetNode(node.PhysicalId) ?? throw DoesNotExist($"physical  of Id={node.PhysicalId}");
        var action = node.Action;
        if (!PhysicalActionMap.IsSupported(target.Type, action.Type))
            throw new InvalidOperationException($"physical={target.Name}of type={target.Type} is using unsupported action={action.Type}");
        var group = document.Sequence.GetGroup(node.GroupId) ?? throw DoesNotExist($"group of Id={node.GroupId}");
        return () =>
        {
            // Listeners hear of the action before it is performed, and an exception from one of
            // them prevents it.
            OnSequence?.Invoke(group.Timeline, target.Name!, action.Type, action.DisplayParam(document));
            Perform(action, target);
        };
    }

    private static InvalidOperationException DoesNotExist(string? what) => new(what + " does not exist!");

    /// <summary>Changes a physical now, or when it comes into the scene.</summary>
    private static void WhenPlaced(Physical physical, Action<Physical> change)
    {
        // A postponed change reads its parameters only when it runs, so a malformed vector of
        // SetPosition, for example, fails at placement and not when the action fires.
        if (physical.IsInstatiated)
            change(physical);
        else
            physical.Instantiated += () => change(physical);
    }

    private static void PushAnimatorController(Physical physical, string? keyName)
    {
        // For any other physical the action does nothing, and its key name is not resolved either.
        if (physical is StudentNamed kid)
            kid.ActorController.PushAnimatorController(DocumentJson.ResolveKey(keyName) ?? throw DoesNotExist(keyName));
    }

    private static void PlayAnimation(Physical physical, Animation state)
    {
        if (physical is StudentNamed kid)
            kid.FadeTo(state);
        else
            physical.PlayOnFirstAnimator(state);
    }

    private static InvalidOperationException NotCreated(PhysicalNode node) => new($"Physical {node.Name} has not been created!");

    private void Perform(ActionNode action, PhysicalNode target)
    {
        // An action type without a case here is passed over silently.
        switch (action.Type)
        {
            case ActionNodeType.Load:
                Load(target);
                break;
            case ActionNodeType.Instantiate:
                Place(target);
                break;
            case ActionNodeType.SetParent:
                SetParent(Require(target), action);
                break;
            case ActionNodeType.SetPosition:
                WhenPlaced(Require(target), physical => physical.LocalPosition = ActionNode.ObjectToVector3(action.Param!));
                break;
            case ActionNodeType.SetRotation:
                WhenPlaced(Require(target), physical => physical.LocalRotation = Rotations.FromEuler(ActionNode.ObjectToVector3(action.Param!)));
                break;
            case ActionNodeType.SetScale:
                WhenPlaced(Require(target), physical => physical.LocalScale = ActionNode.ObjectToVector3(action.Param!));
                break;
            case ActionNodeType.Destroy:
                // Taking the name out lets a later Load create the physical anew, as Load skips
                // names that are present. Destroying one that is not there does nothing, unlike
                // the actions that go through Require.
                if (_physicals.Remove(target.Name!, out var removed))
                    removed?.Delete();
                break;
            case ActionNodeType.PushAnimatorController:
                PushAnimatorController(Require(target), ActionNode.ObjectToStudentACName(action.Param!));
                break;
            case ActionNodeType.PopAnimatorController:
                (Require(target) as StudentNamed)?.ActorController.PopAnimationController();
                break;
            case ActionNodeType.PlayAnimation:
                // The name is built outside the callback, so it uses the variables as they are
                // when the action fires, even if the physical is placed later.
                var animation = new Animation(WithVariables(action.GetParamText(ActionNode.ParamAnimationKey)));
                WhenPlaced(Require(target), physical => PlayAnimation(physical, animation));
                break;
            // This action and those below do not touch the target, yet their nodes still need a
            // physical whose type supports them, because CreateEvent checks it and reports its
            // name to OnSequence.
            case ActionNodeType.SetShoot:
                Camera?.Run(ActionNode.ObjectToAnimation(action.Param!), bool.Parse(action.GetParamText(ActionNode.ParamValueKey)));
                break;
            case ActionNodeType.SetBool:
                Music.SetBool(action.GetParamText(ActionNode.ParamKeyKey), bool.Parse(action.GetParamText(ActionNode.ParamValueKey)));
                break;
            case ActionNodeType.SetFloat:
                // Unlike the flag of SetBool, which has to be a literal, this value may refer to a
                // variable, which must then hold a float.
                Music.SetFloat(action.GetParamText(ActionNode.ParamKeyKey), ValueOf(action.GetParamText(ActionNode.ParamValueKey), DocumentJson.ParseNumber));
                break;
            case ActionNodeType.SetSing:
                FMODSing(ValueOf(action.GetParamText(ActionNode.ParamSingKey), static text => text));
                break;
            case ActionNodeType.StopBand:
                Band.Ends();
                break;
            case ActionNodeType.CloseCurtains:
                Curtains.Close();
                break;
        }
    }

    private void Load(PhysicalNode target)
    {
        // A repeated Load keeps the existing physical, even if the variables in the asset's name
        // have changed since.
        if (_physicals.ContainsKey(target.Name!))
            return;
        var keyName = WithVariables(target.Asset ?? "");
        var physical = new PhysicalGeneric(Activity!, DocumentJson.ResolveKey(keyName) ?? throw DoesNotExist(keyName));
        // Entered before loading starts, so that an Instantiate that fires in the meantime finds
        // the physical and can wait for it in Place.
        _physicals[target.Name!] = physical;
        NewCoroutine(physical.Load);
    }

    private void Place(PhysicalNode target)
    {
        if (!PhysicalActionMap.IsARealPhysicalType(target.Type))
            return;
        if (!_physicals.TryGetValue(target.Name!, out var physical))
            throw NotCreated(target);
        // A physical that is not loaded yet runs this method again once it is, and the name is
        // then looked up afresh. A null entry, or a physical in a state that meets neither test,
        // is left alone.
        if (physical is { State: PhysicalState.NotLoaded })
            physical.Loaded += () => Place(target);
        else if (physical is { IsLoaded: true })
            InstantiatePhysical(target);
    }

    private void SetParent(Physical child, ActionNode action)
    {
        // The parent has to be created by the time the action fires, though neither it nor the
        // child needs to be placed yet.
        var parent = Require(action.GetParent(Document!) ?? throw DoesNotExist($"physical  of Id={action.GetParamText(ActionNode.ParamParentKey)}"));
        var bone = action.GetParamText(ActionNode.ParamBoneKey);
        // Both have to be in the scene before they can be joined. If the child is placed first,
        // the inner call waits for the parent, and the other way round the inner call runs at
        // once.
        WhenPlaced(child, _ => WhenPlaced(parent, _ =>
        {
            // The default bone name stands for the parent itself. If no bone of the given name is
            // found, the child keeps its present parent.
            if ((bone == ActionNode.DefaultBoneName ? parent.SceneObject : parent.SceneObject.Find(bone)) is { } anchor)
                child.SetParent(anchor);
        }));
    }

    private Physical Require(PhysicalNode node) => GetPhysical(node.Name!) ?? throw NotCreated(node);

    private string WithVariables(string text)
    {
        // Only the local text is replaced. The node keeps its references, so the same action can
        // yield another name when it fires after a variable has changed.
        VariableNode.InjectVariableValue(ref text, _variables, captialize: true);
        return text;
    }

    /// <summary>The value of the variable that a text refers to, or else of the text itself.</summary>
    private T ValueOf<T>(string text, Func<string, T> parse)
    {
        if (!VariableNode.ContainsEnclosedVariables(text))
            return parse(text);
        var name = VariableNode.DiscloseVariableName(text);
        // The cast does not convert: SetFloat needs a stored float and SetSing a text, and a value
        // of another type raises InvalidCastException. The parse function serves literals only.
        return _variables.TryGetValue(name, out var value) ? (T)value! : throw DoesNotExist("Variable " + name);
    }
}

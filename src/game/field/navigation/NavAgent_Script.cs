namespace Driftward.Game;

/// <summary>Walks a character to a destination over the current field's navigation map.</summary>
public sealed partial class NavAgent_Script : Component, ILateUpdated
{
    /// <summary>Units a second.</summary>
    public float maxSpeed = 3.5f;

    /// <summary>Divides the steering forces, which act once a step.</summary>
    public float mass = 20;

    public float maxForce = 100;
    public float stoppingDistance = .1f;

    /// <summary>The agent brakes when less of its path than this is left.</summary>
    public float slowingDistance = 1;

    public float accelerationRate = 2, decelerationRate = 2;

    /// <summary>At full speed. 0 switches off the avoiding of walls and of other agents.</summary>
    public float lookAheadDistance = 1;

    public float avoidRadius;

    /// <summary>After avoiding for this many seconds on end the agent gives up.</summary>
    public float avoidanceConsiderStuckedTime = 3;

    /// <summary>Giving up this close to the goal counts as arriving.</summary>
    public float avoidanceConsiderReachedDistance = 1;

    public bool rotateTransform;

    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 350;

    public Vector2 centerOffset;
    public bool repath = true;

    /// <summary>Keeps the agent on walkable ground.</summary>
    public bool restrict;

    /// <summary>Goes as close as possible to an unwalkable destination instead of failing.</summary>
    public bool isCloserPointOnInvalid = true;

    private readonly List<Vector2> activePathList = [];
    private readonly Action<Vector2[]?> setPath;
    private Action<bool>? reachedCallback;
    private Vector2 velocity;
    private int requests;
    private bool isActive, hasReported;

    public NavAgent_Script() => setPath = SetPath;

    public event Action? OnNavigationStarted, OnDestinationReached, OnDestinationInvalid;
    public event Action<Vector2>? OnNavigationPointReached;

    public Vector2 ThisPosition
    {
        get => Node.Position + centerOffset;
        set => Node.Position = value - centerOffset;
    }

    public Vector2 PrimeGoal { get; private set; }
    public IReadOnlyList<Vector2> ActivePathList => activePathList;
    public bool IsPathPending => requests > 0;
    public bool HasPath => activePathList.Count > 0;
    public Vector2 NextPoint => HasPath ? activePathList[0] : ThisPosition;
    public Vector2 MovingDirection => HasPath ? velocity.Normalized() : Vector2.Zero;
    public float CurrentSpeed => velocity.Length();
    public bool isAvoiding { get; private set; }
    public float avoidingElapsedTime { get; private set; }

    public float RemainingDistance
    {
        get
        {
            var (from, length) = (ThisPosition, 0f);
            foreach (var point in activePathList) (from, length) = (point, length + Vector2.Distance(from, point));
            return length;
        }
    }

    public static NavMap2D_Script GetNavMapClass_Func() => FieldSystem_Manager.Instance.GetNavMapClass_Func();

    /// <summary>The point of the path that is this long a walk away, or its end.</summary>
    public Vector2 GetPointAhead_Func(float distance)
    {
        var from = ThisPosition;
        foreach (var point in activePathList)
        {
            var step = point - from;
            if (step.Length() >= distance) return from + step.Limited(distance);
            (from, distance) = (point, distance - step.Length());
        }
        return from;
    }

    public void Init_Func() => PrimeGoal = ThisPosition;
    public void Activate_Func() => isActive = true;
    public void Deactivate_Func() => isActive = false;

    /// <summary>The callback hears once whether the agent arrived. Asking again for the present goal changes nothing.</summary>
    public bool SetDestination_Func(Vector2 arrivePos, Action<bool>? callback = null)
    {
        if (arrivePos == PrimeGoal) return true;
        (reachedCallback, PrimeGoal) = (callback, arrivePos);
        if (Vector2.Distance(arrivePos, ThisPosition) < stoppingDistance) OnArrived_Func();
        else if (GetNavMapClass_Func().CheckPointIsValid_Func(arrivePos)) Repath();
        else if (isCloserPointOnInvalid) return SetDestination_Func(GetNavMapClass_Func().GetCloserEdgePoint_Func(arrivePos), callback);
        else
        {
            OnArriveFail_Func();
            return false;
        }
        return true;
    }

    public void Stop()
    {
        activePathList.Clear();
        (velocity, requests, PrimeGoal, avoidingElapsedTime) = (Vector2.Zero, 0, ThisPosition, 0);
    }

    private void Repath()
    {
        if (requests > 0) return;
        requests++;
        GetNavMapClass_Func().FindPath(ThisPosition, PrimeGoal, setPath);
    }

    private void SetPath(Vector2[]? path)
    {
        if (requests == 0) return;
        requests--;
        if (path is not [var first, ..])
        {
            OnArriveFail_Func();
            return;
        }
        activePathList.Clear();
        activePathList.AddRange(path.AsSpan(first == ThisPosition ? 1 : 0));
        OnNavigationStarted?.Invoke();
    }

    private void OnArrived_Func() => Report(isArrived: true, OnDestinationReached);
    private void OnArriveFail_Func() => Report(isArrived: false, OnDestinationInvalid);

    private void Report(bool isArrived, Action? listeners)
    {
        hasReported = true;
        Stop();
        reachedCallback?.Invoke(isArrived);
        listeners?.Invoke();
    }
}

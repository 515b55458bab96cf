/*
 * Moves the agent one step along its path in each late update. Accelerate steers the velocity
 * towards the next point, LookAhead bends it away from walls and other agents, and only then is
 * the position changed. AdvanceOnPath finally drops the points that were reached or can be
 * skipped. Arriving or failing goes through a report that empties the path, so nothing may touch
 * the path after one.
 */
namespace Driftward.Game;

public sealed partial class NavAgent_Script
{
    /// <summary>How close the agent must come to a corner of its path.</summary>
    private const float CornerDistance = .05f;

    /// <summary>
    /// Runs from 0 to 1 and damps the velocity anew in each step. At a rate of 2 it is full after
    /// half a second, and braking resets it.
    /// </summary>
    private float accelerationValue;

    void ILateUpdated.LateUpdate()
    {
        if (!isActive) return;
        if (standingGap > 0) MakeRoom();
        if (!HasPath)
        {
            Restrict();
            return;
        }
        if (maxSpeed <= 0) return;

        // Cleared before anything can report, so that AdvanceOnPath sees only reports from this
        // step.
        hasReported = false;
        float remaining = RemainingDistance;
        Accelerate(remaining);
        LookAhead();
        if (isAvoiding && avoidingElapsedTime >= avoidanceConsiderStuckedTime)
        {
            if (remaining <= avoidanceConsiderReachedDistance) OnArrived_Func();
            else OnArriveFail_Func();
            return;
        }

        ThisPosition += velocity * Time.Delta;
        Restrict();
        if (rotateTransform) Turn();
        AdvanceOnPath();
    }

    private void Accelerate(float remaining)
    {
        if (remaining >= slowingDistance)
        {
            velocity += Seek(NextPoint) / mass;
            if (accelerationRate > 0)
            {
                accelerationValue = Math.Clamp(accelerationValue + accelerationRate * Time.Delta, 0, 1);
                velocity *= accelerationValue;
            }
        }
        else
        {
            accelerationValue = 0;
            velocity += Arrive(NextPoint) / mass;
        }
        velocity = velocity.Limited(maxSpeed);
    }

    private Vector2 Seek(Vector2 target) => ((target - ThisPosition).Normalized() * maxSpeed - velocity).Limited(maxForce);

    /// <summary>
    /// The wanted speed falls with the distance: at a deceleration rate of 2, a point 0.3 away asks
    /// for 0.3 / 0.6 = 0.5 units a second.
    /// </summary>
    private Vector2 Arrive(Vector2 target) =>
        (((target - ThisPosition) / (decelerationRate * .3f)).Limited(maxSpeed) - velocity).Limited(maxForce);

    private void LookAhead()
    {
        var (map, position) = (GetNavMapClass_Func(), ThisPosition);
        if (lookAheadDistance <= 0 || !map.CheckPointIsValid_Func(position)) return;
        // A slower agent looks less far, at half speed half the distance. LateUpdate has already
        // ruled out a maxSpeed of 0.
        var ahead = position + velocity.Normalized() * lookAheadDistance * Math.Min(1, CurrentSpeed / maxSpeed);
        if (!map.CheckPointIsValid_Func(ahead)) velocity -= ahead - position;
        if (avoidRadius > 0) AvoidOthers(ahead);
    }

    /// <summary>The push grows with both speeds, so a standing agent pushes nobody.</summary>
    private void AvoidOthers(Vector2 ahead)
    {
        isAvoiding = false;
        foreach (var other in FieldSystem_Manager.Instance.GetAllAgentList_Func())
        {
            if (other == this || other.avoidRadius <= 0) continue;
            var away = ahead - other.ThisPosition;
            float reach = other.avoidRadius + avoidRadius;
            if (away.LengthSquared() >= reach * reach) continue;
            var push = away.Normalized() * (reach - away.Length());
            // Taken before the speeds are multiplied in, so a standing agent in the way doesn't
            // push but still runs up the stuck time.
            isAvoiding |= push != Vector2.Zero;
            velocity += push * CurrentSpeed * other.CurrentSpeed;
        }

        // Each push feeds the next, and in a party at a run they would throw somebody several units in one step.
        velocity = velocity.Limited(maxSpeed);
        avoidingElapsedTime = isAvoiding ? avoidingElapsedTime + Time.Delta : 0;
    }

    private void Restrict()
    {
        if (restrict) ThisPosition = GetNavMapClass_Func().GetValidPos_Func(ThisPosition);
    }

    private void Turn()
    {
        float wanted = -float.RadiansToDegrees(MathF.Atan2(MovingDirection.X, MovingDirection.Y)), most = rotateSpeed * Time.Delta;
        // The remainder picks the shorter way round: from 170 to -170 degrees is a turn of 20, not
        // of -340.
        Node.LocalRotation += Math.Clamp(MathF.IEEERemainder(wanted - Node.LocalRotation, 360), -most, most);
    }

    /// <summary>A new path can fail at any of these points, and after a report the step is over.</summary>
    private void AdvanceOnPath()
    {
        var map = GetNavMapClass_Func();
        // FindPath calls back before it returns, so after Repath the list may hold a new path, or
        // be empty after a failure.
        if (repath && !map.CheckLOS(ThisPosition, NextPoint)) Repath();
        if (hasReported) return;

        if (Vector2.Distance(ThisPosition, NextPoint) <= (activePathList.Count > 1 ? CornerDistance : stoppingDistance))
        {
            if (activePathList.Count <= 1)
            {
                OnArrived_Func();
                return;
            }
            activePathList.RemoveAt(0);
            if (repath) Repath();
            if (hasReported) return;
            OnNavigationPointReached?.Invoke(ThisPosition);
        }

        // Cuts the corner once the point after it is in sight, by one point a step.
        if (activePathList.Count < 2 || !map.CheckLOS(ThisPosition, activePathList[1])) return;
        activePathList.RemoveAt(0);
        OnNavigationPointReached?.Invoke(ThisPosition);
    }
}
